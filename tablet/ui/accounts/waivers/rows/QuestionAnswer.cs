using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>One answer of a choice question: a text, or a field for the player's own.</summary>
public sealed class QuestionAnswer : TrvComponent
{
    public Toggle AnswerChecker { get; set; } = null!;
    public Text AnswerText { get; set; } = null!;
    public SceneObject AlertMarker { get; set; } = null!;
    public InputField CustomAnswer { get; set; } = null!;

    public int Id { get; private set; }
    public bool State => AnswerChecker.IsOn;

    /// <summary>The player selected the answer, or took that back.</summary>
    public Signal<QuestionAnswer> OnAnswerStateChanged { get; } = new();

    public void InitAnswer(int id, string text, bool state, bool customAnswer, string otherAnswer)
    {
        Id = id;
        AnswerText.Value = CustomAnswer.Placeholder = text;
        AnswerText.Host.Active = !customAnswer;
        CustomAnswer.Host.Active = customAnswer;
        if (CustomAnswer.Value != otherAnswer) CustomAnswer.SetWithoutNotify(otherAnswer);
        OnRecieveNewState(state);
    }

    /// <summary>Shows where the missing answer could be given.</summary>
    public void ChangeAlertMarkerState(bool isOn)
    {
        AlertMarker.Active = isOn;
        CustomAnswer.MarkWrong(isOn);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(AnswerChecker.ValueChanged, OnPressed);
    }

    private void OnRecieveNewState(bool state)
    {
        AnswerChecker.SetWithoutNotify(state);
        CustomAnswer.Interactable = state;
        // a tap on the locked field goes through to the row and selects it
        CustomAnswer.TargetGraphic!.RaycastTarget = state;
    }

    private void OnPressed()
    {
        OnAnswerStateChanged.Raise(this);
        if (State && CustomAnswer.Host.Active) CustomAnswer.Activate();
    }
}
