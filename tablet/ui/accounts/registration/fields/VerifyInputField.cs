using System.Text.RegularExpressions;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Knows whether the input field on its object holds what belongs there, and marks the field when it does not.</summary>
public class VerifyInputField : TrvComponent
{
    public InputField InputField => field ??= Host.Get<InputField>()!;
    public virtual string Text => InputField.Value;
    public virtual string ErrorMessage => "";
    public bool IsVerify => IsVerifyInput(Text) && AditionalVerifyCheck();

    /// <summary>Empty for a field that takes any text.</summary>
    protected virtual string RegexPattern => "";

    /// <summary>None leaves the field the kind that its layout gave it.</summary>
    protected virtual ContentKind? Kind => null;

    public void SetVerifyView() => HighlightView(!IsVerify);

    public void HighlightView(bool highlight) => InputField.MarkWrong(highlight);

    protected virtual bool IsVerifyInput(string text) =>
        InputField.Value.Length > 0 && (RegexPattern.Length == 0 || Regex.Match(text, RegexPattern).Length == text.Length);

    protected virtual bool AditionalVerifyCheck() => true;

    protected override void OnStart()
    {
        base.OnStart();
        if (Kind is { } kind) InputField.Kind = kind;
    }
}
