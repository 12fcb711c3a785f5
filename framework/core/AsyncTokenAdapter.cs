namespace Trevano.Core;

/// <summary>Tells the end of a state command to responders that want it by its own class.</summary>
public sealed class AsyncTokenAdapter<TSource, TDestination> : AsyncToken<TDestination>
    where TSource : StateCommand
    where TDestination : class
{
    public AsyncTokenAdapter(TSource command) : base((command as TDestination)!) =>
        command.AsyncToken.AddResponder(new Responder<StateCommand>(OnSuccess, OnFault));

    private void OnSuccess(StateCommand command) => FireResponse();

    private void OnFault(StateCommand command) => FireFault();
}
