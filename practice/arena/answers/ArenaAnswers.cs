/*
 * Answers requests about the arena as a whole: its operator, armories, weapons, coins and
 * packages. AddTo registers one function per request type in the book, and each reads the world
 * anew when its request comes in. Requests that just succeed or fail go through AddOperation,
 * which turns a bool into the result code.
 */
using System;
using System.Linq;
using System.Security.Cryptography;
using Practice.Arena.Records;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>The arena itself: who may run it, its armories, weapons, coins and packages.</summary>
internal sealed class ArenaAnswers(World world, ArenaSettings settings)
{
    private const int ArenaId = 1;

    public void AddTo(AnswerBook book)
    {
        book.Add("GET_ARENA_INFO", _ => new { ArenaId, Name = "Practice Arena" });
        book.Add("GET_IS_ADMINISTRATOR", call => new { Confirmed = call.Get<int>("AccountId") == People.Operator.Id });
        book.AddOperation("AUTHORIZE_AS_ADMIN", call => IsOperator(call.Get<string>("AuthCode")));

        book.Add("GET_ARMORIES_INFO", _ => new { ArmoryInfos = world.Arsenal.Armories.Select(ArmoryRecords.Armory) });
        book.AddOperation("MAKE_GUN_FLASH", call => Flash(call.Get<int>("GunId")));
        book.Add("GET_ALL_WEAPONS", _ => new
        {
            RegularWeaponTypes = Weapons.Guns,
            MeleeWeaponTypes = Weapons.Melee,
            AbilityWeaponTypes = Weapons.Abilities,
        });

        book.Add("GET_BATTLE_COINS_BALANCE", _ => new { Balance = ArmoryRecords.Balance(world.Shop) });
        book.Add("GET_UPSELL_PACKAGES", _ => new { world.Shop.Packages });
        book.Add("GET_UPSELL_ASSIGNING_INFO", _ => new
        {
            PackagesAssigningInfo = world.Shop.Held.Select(held => new { PlayerId = held.Key, UpsellPackageId = held.Value.Id }),
        });
        book.Add("ASSIGN_UPSELL_PACKAGE",
            call => new { AssigningStatus = Assign(call.Get<int>("PlayerId"), call.Get<int>("UpsellPackageId")) });
        // Success is reported without asking whether the player held a package.
        book.AddOperation("DEASSIGN_UPSELL_PACKAGE", call =>
        {
            world.Shop.TakeAway(call.Get<int>("PlayerId"));
            return true;
        });
    }

    private bool Flash(int gunId)
    {
        // The pattern fails both for an unknown gun and for one in another state than Connected,
        // so either is answered with Fault.
        if (world.Arsenal.Find(gunId) is not { State: DeviceState.Connected } gun)
            return false;

        settings.Log?.Invoke($"gun {gun.Id} of {gun.Armory.Name} flashes");
        return true;
    }

    /// <summary>
    /// The player is checked first, so the shop is not asked about ids that the world does not
    /// know.
    /// </summary>
    private PackageAssignment Assign(int playerId, int packageId) =>
        world.Players.ContainsKey(playerId) ? world.Shop.Assign(playerId, packageId) : PackageAssignment.PlayerIsNotExist;

    private bool IsOperator(string code)
    {
        // Text that is not Base64 raises FormatException, and a failed decryption raises
        // CryptographicException. Both count as a refused sign-in, so they do not escape as errors
        // of the arena.
        try
        {
            return OfflineSignIn.Decipher(code, settings.OfflinePassPhrase, settings.CipherSalt)
                == People.Operator.Login + People.Operator.Password;
        }
        catch (Exception error) when (error is CryptographicException or FormatException)
        {
            return false;
        }
    }
}
