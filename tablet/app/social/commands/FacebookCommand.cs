using Trevano;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Reads or writes data of the signed-in user and asks for the permissions it lacks. It never signs anybody in who is
/// not: that is for the caller to decide.
/// </summary>
public abstract class FacebookCommand<TParams, TResult> : SocialNetworkCommand
{
    private readonly LoginParams _requiredPermissions;

    protected FacebookCommand() => _requiredPermissions = new LoginParams();

    protected FacebookCommand(ReadPermissions[] required) => _requiredPermissions = new LoginParams(required);

    protected FacebookCommand(PublishPermissions[] required) => _requiredPermissions = new LoginParams(required);

    public TResult? CommandResult { get; protected set; }

    protected TParams CommandParams { get; private set; } = default!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        CommandParams = (TParams)args[0]!;
        TryToExecuteCommand();
    }

    protected abstract void ExecuteCommand();

    protected void Finish(SocialAnswer answer)
    {
        if (answer.Error.Length > 0) Logger.LogWarning(AppLogChannel.Facebook, $"{GetType().Name}: {answer.Error}");
        FinishCommand(answer.IsSuccess);
    }

    private void TryToExecuteCommand()
    {
        if (!Controller.IsInited) After(Controller.InitFacebook(), TryToExecuteCommand);
        else if (!Controller.IsLoggedIn) FinishCommand(false);
        else if (FacebookController.HasPermissions(_requiredPermissions.Permissions)) ExecuteCommand();
        else After(Controller.Login(_requiredPermissions), ExecuteCommand);
    }
}
