namespace Zorvex.CorranCustomer.UI;

/// <summary>The kinds of rows that a waiver is made of.</summary>
public enum WaiversItemTypes
{
    Text,
    CheckBox,
    QuestionMultiple,
    QuestionSingle,
    CustomizeQuestion,
    ConditionalForm,
}
