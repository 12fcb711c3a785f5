/*
 * Builds the controls of every kind of waiver row in code and hands them out as factories. Each
 * builder creates a renderer, fills its properties while composing the scene objects, and returns
 * it attached to the outermost one. Questions share helpers for their heading, tick box and frame,
 * and these set properties of the renderer as well, so a builder that left one out would leave the
 * renderer with a null control.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class WaiverRowsLayout
{
    /// <summary>
    /// TickMargin is the space above and below a ticked statement, Margin that around other
    /// content; Frame uses the same two to place its sign.
    /// </summary>
    private const float Margin = 40, BoxGap = 28, TickMargin = 56, FieldHeight = 96;

    /// <summary>
    /// The factories run later, once for each view the list needs, so no controls are built here.
    /// </summary>
    public static WaiverBaseParams Templates() => new()
    {
        TextItem = Wording,
        CheckBoxItem = static () => Statement(Theme.Panel),
        MultAnswQuestionItem = static () => Choice<WaiverMultipleQuestionItemRenderer, WaiverMultipleQuestionItemModel>(isRound: false),
        SingleAnswQuestionItem = static () => Choice<WaiverSingleAnswerQuestionItemRenderer, WaiverOneAnswerItemModel>(isRound: true),
        CustomQuestionItem = static () => FreeText(Theme.Panel),
        ConditionalForm = Form,
    };

    private static WaiverTextItemRenderer Wording()
    {
        var view = new WaiverTextItemRenderer();
        return Column(0, view.Text = Label("", TextStyle.Body with { Weight = 400, LineHeight = 58 }).Lines(0))
            .Padded(new Padding(0, 0, 0, Space.L)).Add(view);
    }

    /// <summary>
    /// The fill tells the levels apart: rows of the list use the panel colour, questions inside the
    /// form the control colour.
    /// </summary>
    private static WaiverCheckBoxItemRenderer Statement(Color fill)
    {
        var view = new WaiverCheckBoxItemRenderer();
        // The view is added last, when its toggle, texts and alert have been set.
        return Frame(view, fill, view.CustomToggle = TickedQuestion(view)).Add(view);
    }

    private static WaiverCustomQestionItemRenderer FreeText(Color fill)
    {
        var view = new WaiverCustomQestionItemRenderer { CustomerInput = Field().Named("answer field").High(Measure.ControlL) };
        return Frame(view, fill, Column(Space.M, Question(view), view.CustomerInput).Padded(new Padding(Margin))).Add(view);
    }

    private static TView Choice<TView, TModel>(bool isRound)
        where TView : WaiverChoiceItemRenderer<TModel>, new() where TModel : WaiverChoiceItemModel
    {
        // The renderer calls the template whenever a question has more answers than it has rows so
        // far.
        var view = new TView { Answers = Column(0), AnswerTemplate = () => Answer(isRound) };
        var content = Column(Space.S, Question(view), view.Answers).Padded(new Padding(Margin, Margin, Margin, Space.M));
        return Frame(view, Theme.Panel, content).Add(view);
    }

    private static QuestionAnswer Answer(bool isRound)
    {
        var view = new QuestionAnswer();
        var box = TickBox(out var tick, isRound);
        // Takes the corner of the box, so that the outline follows a round box as well as a square
        // one.
        view.AlertMarker = AlertOutline(box.Get<Image>()!.Corner);
        view.AlertMarker.SetParent(box);
        // Holds both the text and the field; InitAnswer shows one of them, depending on whether
        // the answer is the player's own.
        var row = Row(BoxGap,
            box,
            view.AnswerText = Body("").Lines(0).FillWidth(),
            view.CustomAnswer = Field().Named("own answer field").High(FieldHeight).FillWidth()).Padded(new Padding(0, Space.S));
        // The clear image gives the toggle a surface as large as the row, so a touch beside the
        // box counts too. It also catches taps that a locked field lets through.
        view.AnswerChecker = row.With(new Image { Color = Color.Clear }).Add(new Toggle { CheckMark = tick });
        return row.Add(view);
    }

    private static WaiverConditionalFormItemRenderer Form()
    {
        // The questions start hidden, matching a form nobody has agreed to yet.
        var view = new WaiverConditionalFormItemRenderer
        {
            ConditionalCheckBox = static () => Statement(Theme.Control),
            ConditionalCustomQuestion = static () => FreeText(Theme.Control),
            ConditionalItems = Column(Space.S).Padded(new Padding(Margin, 0, Margin, Margin)).Hidden(),
            Colapser = new RowExpander(),
        };
        // The clip cuts off questions that reach beyond the row while its height is still
        // changing.
        return Frame(view, Theme.Panel, Column(0, view.ConditionToggle = TickedQuestion(view), view.ConditionalItems))
            .With(new Clip { Corner = Corner.Control }).With(view.Colapser).Add(view);
    }

    /// <summary>A touch anywhere on it changes the box.</summary>
    private static Toggle TickedQuestion<T>(WaiverQuestionRenderer<T> view) where T : WaiverQuestionModel =>
        Row(BoxGap, TickBox(out var tick), Question(view).FillWidth())
            .Padded(new Padding(Margin, TickMargin))
            .With(new Image { Color = Color.Clear })
            .Add(new Toggle { CheckMark = tick });

    /// <summary>Leaves room for the sign of a missing answer, so that the lines break alike with and without it.</summary>
    private static SceneObject Question<T>(WaiverQuestionRenderer<T> view) where T : WaiverQuestionModel =>
        Row(Space.S, view.QuestionText = Heading("").Lines(0), view.IsRequiredMark = Heading("*").In(Theme.Warning).Wide(Space.L))
            .Aligned(VerticalAlignment.Top)
            .Padded(new Padding(0, 0, Measure.IconM + Space.S, 0));

    private static SceneObject Frame<T>(WaiverQuestionRenderer<T> view, Color fill, SceneObject content) where T : WaiverQuestionModel
    {
        // Puts the sign level with the heading: content that is itself a toggle starts 56 down,
        // other content 40, so the sign of a statement sits at (-40, -56) from the top right
        // corner and that of a free text at (-40, -40).
        var top = content.Get<Toggle>() is null ? Margin : TickMargin;
        var sign = Sign(Icon.Error, Measure.IconM, Theme.Danger).At(Vector2.One, new Vector2(-Margin, -top), new Vector2(Measure.IconM));
        view.UnSignWaiver = AlertOutline(Corner.Control, sign).Named("missing answer");
        return Column(0, content, view.UnSignWaiver).With(new Image { Color = fill, Corner = Corner.Control });
    }

    /// <summary>
    /// Lies over the content, so it must not take touches, or a marked row could no longer be
    /// answered. It stays hidden until a renderer turns it on.
    /// </summary>
    private static SceneObject AlertOutline(float corner, SceneObject? sign = null) => new SceneObject("alert", sign)
        .With(new Image { Color = Color.Clear, Corner = corner, Outline = 5, OutlineColor = Theme.Danger, RaycastTarget = false })
        .Over().Hidden();
}
