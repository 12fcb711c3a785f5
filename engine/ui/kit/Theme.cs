namespace Engine.UI;

/// <summary>All colours of the program.</summary>
public static class Theme
{
    public static readonly Color Background = Color.Hex("#0A0D11");
    /// <summary>Header, bottom bar, cards, rows, pop-ups.</summary>
    public static readonly Color Panel = Color.Hex("#12171E");
    /// <summary>Fields, menu tiles, number keys.</summary>
    public static readonly Color Control = Color.Hex("#1B222B");
    /// <summary>Secondary buttons, open lists, notifications.</summary>
    public static readonly Color Raised = Color.Hex("#2A343F");
    public static readonly Color Pressed = Color.Hex("#3A4653");
    public static readonly Color Hairline = Color.Hex("#2C3641");
    /// <summary>Outline of fields, checkboxes, lamps; pale signs.</summary>
    public static readonly Color Outline = Color.Hex("#7C8A99");
    public static readonly Color LockedOutline = Color.Hex("#3D4855");
    public static readonly Color PopUpOutline = Color.Hex("#3B4754");
    public static readonly Color Text = Color.Hex("#F1F5F9");
    /// <summary>Captions, hints, placeholders.</summary>
    public static readonly Color MutedText = Color.Hex("#AEBAC6");
    public static readonly Color LockedText = Color.FromBytes(155, 155, 155);
    /// <summary>The one primary button.</summary>
    public static readonly Color Primary = Color.Hex("#E9EEF4");
    public static readonly Color PrimaryPressed = Color.Hex("#B9C4D0");
    /// <summary>Focus, ticks, progress, caret.</summary>
    public static readonly Color Accent = Color.Hex("#2DB3FF");
    /// <summary>The chosen tab, a switch that is on.</summary>
    public static readonly Color Chosen = Color.Hex("#1A6699");
    /// <summary>Tabs that are not chosen.</summary>
    public static readonly Color OtherTab = Color.Hex("#00334D");
    public static readonly Color OtherTabText = Color.Hex("#D3DCE5");
    public static readonly Color EmptyDeck = Color.Hex("#8FA6B5");
    public static readonly Color Warning = Color.Hex("#FFC247");
    public static readonly Color Danger = Color.Hex("#FF7A6B");
    public static readonly Color DangerPressed = Color.Hex("#4A211E");
    /// <summary>The colours of drawings, and of the first three places.</summary>
    public static readonly Color Gold = Color.Hex("#FFC247"), Silver = Color.Hex("#C9D3DE"), Bronze = Color.Hex("#E09A62"),
        Mint = Color.Hex("#3DDC97"), Ember = Color.Hex("#FF9448"), Violet = Color.Hex("#B48CFF");

    public static readonly Color Glass = Color.Hex("#040609").WithAlpha(0.72f);
    public static readonly Color ScrollBar = Color.Hex("#4A5765");

    public static readonly Shadow ListShadow = new(24, 64, 0.6f);
    public static readonly Shadow NotificationShadow = new(12, 40, 0.55f);
    public static readonly Shadow PopUpShadow = new(32, 96, 0.7f);
}

/// <summary>The steps of all distances.</summary>
public static class Space
{
    public const float Xs = 8, S = 16, M = 24, L = 32, Xl = 48, Xxl = 64, Huge = 96;
}

/// <summary>The radii of all corners.</summary>
public static class Corner
{
    public const float Tab = 20, Control = 24, Card = 32, PopUp = 40, Round = 1000;
}

/// <summary>Heights of controls and bars.</summary>
public static class Measure
{
    public const float ControlM = 128, ControlL = 144, ControlXl = 176, Tab = 120, IconButton = 120;
    public const float Header = 168, BottomBar = 192, Notification = 128;
    public const float IconS = 48, IconM = 56, IconL = 104, IconXl = 232;
}
