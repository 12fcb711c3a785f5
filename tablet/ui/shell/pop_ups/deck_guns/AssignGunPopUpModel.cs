using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>The deck that gets guns, and the armories they may come from.</summary>
public sealed class AssignGunPopUpModel(OnDeckUsersFilterType selectedDeck)
{
    public OnDeckUsersFilterType SelectedDeck { get; } = selectedDeck;
    public List<ArmoryItemModel> Armories { get; } = [];

    /// <summary>Armories that are known keep their place and their tick; new ones come last.</summary>
    public void Merge(List<IArmoryInfo> armories)
    {
        Armories.RemoveAll(known => !armories.Exists(armory => armory.Id == known.Id));
        foreach (var armory in armories)
        {
            if (FindArmory(armory.Id) is { } known) known.UpdateModel(armory);
            else Armories.Add(new ArmoryItemModel(armory));
        }
    }

    private ArmoryItemModel? FindArmory(string armoryId) => Armories.Find(armory => armory.Id == armoryId);
}
