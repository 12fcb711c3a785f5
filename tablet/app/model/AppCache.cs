namespace Zorvex.CorranCustomer;

/// <summary>What the application remembers until it ends.</summary>
public sealed class AppCache
{
    public static AppCache Instance => AppController.Instance.Cache!;

    public AppSceneNavigator SceneNavigation { get; } = new(AppSceneFlow.MainFlow);
    public bool IsInternetReachable { get; set; }
    public bool IsFrontCameraChosen { get; set; } = true;
    public ResetCodeAttempts ResetCodeAttempts { get; } = new();

    /// <summary>Null unless an operator is signed in; see <see cref="OperatorGate"/>.</summary>
    public AdminCache? Admin { get; set; }
}

/// <summary>What belongs to the sign-in of one operator. Never saved.</summary>
public sealed class AdminCache
{
    /// <summary>The password the operator signed in with; the manual-scoring pop-up asks for it again.</summary>
    public string CorranAdminPassword { get; set; } = "";

    /// <summary>Where he signed in, which is the only arena that the sign-in counts for.</summary>
    public string ArenaIp { get; } = AppModel.Instance.CorranConnection.CorranIp;
    public string? SelectedGameCategoryId { get; set; }
    public string? SelectedGameTypeId { get; set; }
    public UI.GameLobbyModel? CashedGameSettings { get; set; }
}
