using System;
using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rules of a game being set up.</summary>
public sealed class GameLobbyModel : DomainObject
{
    /// <summary>What sets off the melee weapon.</summary>
    public const int Accelerometer = 0, ModeButton = 1;

    private const int MostSeconds = 59, SecondsPerMinute = 60;

    // the mode slot's weapon, while the melee weapon has the mode button
    private string _savedAbilityModeWpnID = "";

    public string GameTypeId { get; init; } = "";

    /// <summary>The deck whose players join; null for a game without them.</summary>
    public int? DeckId { get; set; }

    /// <summary>In seconds; 0 is a game without an end. Minutes and seconds are edited apart from it.</summary>
    public int Duration { get; set; }

    /// <summary>The time is limited. Minutes and seconds stay while it is not.</summary>
    public bool GameTime { get; set; }
    public int Minuts { get; set; }
    public int Seconds { get; private set; }

    public bool ScoreToWin { get; set; }
    public int ScoreToWinValue { get; set; }
    public bool NightMod { get; set; }
    public bool KidsMod { get; set; }
    public bool FriendlyFire { get; set; }
    public bool AutoRespawn { get; set; }
    public bool RankedWeapon { get; set; }
    public bool UnlimitedAmmo { get; set; }
    public int Volume { get; set; }
    public int Lives { get; set; }
    public int MaxHealth { get; set; }
    public int StartArmor { get; set; }

    /// <summary>The most armor that players may start with in this arena.</summary>
    public int MaxArmor { get; init; }

    public string PrimaryWeapon { get; set; } = "";
    public string SecondaryWeapon { get; set; } = "";
    public string MeleeWeapon { get; set; } = "";
    public string AbilityLeftWeapon { get; set; } = "";
    public string AbilityModeWeapon { get; set; } = "";
    public string AbilityRightWeapon { get; set; } = "";

    /// <summary>What players may change to during the game.</summary>
    public List<string> AvailableWeapons { get; set; } = [];
    public int ActivationButtonIndex { get; private set; }

    /// <summary>The empty text empties the slot.</summary>
    public void SetWeapon(SlotType slot, string id)
    {
        switch (slot)
        {
            case SlotType.Primary: PrimaryWeapon = id; break;
            case SlotType.Secondary: SecondaryWeapon = id; break;
            case SlotType.Melee: MeleeWeapon = id; break;
            case SlotType.AbilityLeft: AbilityLeftWeapon = id; break;
            case SlotType.AbilityMode: AbilityModeWeapon = id; break;
            case SlotType.AbilityRight: AbilityRightWeapon = id; break;
        }
        if (MeleeWeapon == "" && slot == SlotType.Melee) SetActivation(Accelerometer);
    }

    /// <summary>The mode button serves the melee weapon or its own ability, which is put aside meanwhile.</summary>
    public void SetActivation(int index)
    {
        if (index == ActivationButtonIndex) return;
        ActivationButtonIndex = index;
        if (index == ModeButton) (_savedAbilityModeWpnID, AbilityModeWeapon) = (AbilityModeWeapon, "");
        else RestoreAbilityModeWpn();
    }

    /// <summary>Begins to edit the time that the game has now.</summary>
    public void GetGameTimeDatas()
    {
        GameTime = Duration > 0;
        if (GameTime) (Minuts, Seconds) = (Duration / SecondsPerMinute, ReturnRemainingSeconds());
    }

    public void JoinDuration() => Duration = GameTime ? Seconds + SecondsPerMinute * Minuts : 0;

    public void SetSeconds(int value) => Seconds = Math.Clamp(value, 0, MostSeconds);

    private int ReturnRemainingSeconds() => Duration % SecondsPerMinute;

    private void RestoreAbilityModeWpn() => (AbilityModeWeapon, _savedAbilityModeWpnID) = (_savedAbilityModeWpnID, "");
}
