using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Asks the arena to play a button's sound. The game goes on whatever comes of it.</summary>
public sealed class PlayButtonSoundCommand : ManualScoringGameCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var button = (ButtonItemModel)args[0]!;
        When(CorranGateway.Instance.Games.PlayManualScoringSound(button.Sound), () => FinishCommand(true), () => FinishCommand(false));
    }
}
