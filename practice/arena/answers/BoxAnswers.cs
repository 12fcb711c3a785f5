/*
 * Answers requests about utility boxes and their accessories by looking them up in the world.
 * Subscriptions are kept with the calling tablet, not in the box.
 */
using System.Linq;
using Practice.Arena.Records;
using Practice.Arena.State;

namespace Practice.Arena.Answers;

/// <summary>Utility boxes and the tablets that display them.</summary>
internal sealed class BoxAnswers(World world)
{
    public void AddTo(AnswerBook book)
    {
        book.Add("GET_REGISTERED_UBOX_DEVICES", _ => new
        {
            ArmoryColorToDeviceIds = world.Boxes.All.GroupBy(
                box => box.Colour).ToDictionary(group => group.Key, group => group.Select(box => box.Id)),
        });
        // An unknown device is answered with null Data, not with a refusal.
        book.Add("GET_UBOX_DISPLAY_DATA", call => new
        {
            Data = world.Boxes.Find(call.Get<int>("DeviceId")) is { } box ? BoxRecords.DisplayData(box) : null,
        });
        book.AddOperation("SUBSCRIBE_TO_UBOX_EVENTS", call =>
        {
            call.Subscriptions.Boxes.Add(call.Get<int>("DeviceId"));
            return world.Boxes.Find(call.Get<int>("DeviceId")) is not null;
        });
        book.AddOperation("UNSUBSCRIBE_FROM_UBOX_EVENTS", call =>
        {
            call.Subscriptions.Boxes.Remove(call.Get<int>("DeviceId"));
            return true;
        });
        book.Add("USE_ACCESSORY", call => new { ResultCode = Use(call) });
        book.AddOperation("SIMULATE_ACCESSORY_INPUT", Simulate);
    }

    private bool Simulate(Call call)
    {
        if (world.Games.Find(call.GameId) is null || world.Boxes.FindAccessory(call.Get<string>("AccessoryId")) is not { } accessory)
            return false;
        // A press can be refused, so its own result is the answer; a release counts as done once
        // game and accessory are found.
        if (call.Get<bool>("Pressed"))
            return accessory.Press();

        accessory.Release();
        return true;
    }

    /// <summary>
    /// The game is checked before the accessory, so GameNotFound wins if both are unknown. A
    /// missing accessory makes the conditional call null, which becomes AccessoryNotFound.
    /// </summary>
    private BoxUse Use(Call call) => world.Games.Find(call.GameId) is null
        ? BoxUse.GameNotFound
        : world.Boxes.FindAccessory(call.Get<string>("AccessoryId"))?.Use() ?? BoxUse.AccessoryNotFound;
}
