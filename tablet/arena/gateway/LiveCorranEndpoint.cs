using System;
using Trevano;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>
/// Turns requests into calls that always end: with the response, or with a fault when there is none or another than
/// expected. Nothing is fired before the operation has returned.
/// </summary>
public abstract class LiveCorranEndpoint : CorranEndpoint
{
    protected static CorranClientAdapter Client => CorranClientAdapter.Instance;

    protected override void HandleStart()
    {
        base.HandleStart();
        Client.NotificationReceived.Add(OnReportReceived);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        if (Client is { } client) client.NotificationReceived.Remove(OnReportReceived);
    }

    protected virtual void OnNotificationReceived(CorranCutomerNotification notification) { }

    /// <summary>Succeeds with what <paramref name="read"/> takes from the response and its time of arrival.</summary>
    protected static AsyncCall<T> AsyncRequest<TResponse, T>(CorranCustomerRequest request, Func<TResponse, double, T> read)
        where TResponse : CorranCustomerResponse
    {
        var call = new AsyncCall<T>();
        Send<TResponse>(request, call.FireFault, (response, receivedAt) =>
        {
            var result = read(response, receivedAt);
            return () => call.FireSuccess(result);
        });
        return call;
    }

    /// <inheritdoc cref="AsyncRequest{TResponse, T}(CorranCustomerRequest, Func{TResponse, double, T})"/>
    protected static AsyncCall<T> AsyncRequest<TResponse, T>(CorranCustomerRequest request, Func<TResponse, T> read)
        where TResponse : CorranCustomerResponse => AsyncRequest<TResponse, T>(request, (response, _) => read(response));

    /// <summary>Succeeds with the response itself.</summary>
    protected static AsyncCall<TResponse> AsyncRequest<TResponse>(CorranCustomerRequest request)
        where TResponse : CorranCustomerResponse => AsyncRequest<TResponse, TResponse>(request, response => response);

    /// <summary>Succeeds with any response.</summary>
    protected static EmptyAsyncCall EmptyAsyncRequest(CorranCustomerRequest request)
    {
        var call = new EmptyAsyncCall();
        Send<CorranCustomerResponse>(request, call.FireFault, (_, _) => call.FireSuccess);
        return call;
    }

    /// <summary>Succeeds when the server says that the operation was done.</summary>
    protected static EmptyAsyncCall AsyncOperationRequest(CorranCustomerRequest request)
    {
        var call = new EmptyAsyncCall();
        Send<OperationResponse>(request, call.FireFault, (response, _) =>
            response.ResultCode == OperationResultCodeDto.Success ? call.FireSuccess : call.FireRefusal);
        return call;
    }

    private static void Send<TResponse>(
        CorranCustomerRequest request, Action fireFault, Func<TResponse, double, Action> chooseEnd)
        where TResponse : CorranCustomerResponse
    {
        Client.SendRequest(request, new RequestResponder(OnResponse, null) { Unanswered = fireFault });

        void OnResponse(Report report)
        {
            var end = fireFault;
            try
            {
                end = chooseEnd((TResponse)report.Message, report.ReceivedAt);
            }
            catch (Exception exception)
            {
                Logger.LogException(AppLogChannel.Corran, exception, "Unable to use the response to {0}", request.Type);
            }
            end();
        }
    }

    private void OnReportReceived(Report report)
    {
        if (report.Message is CorranCutomerNotification notification) OnNotificationReceived(notification);
    }
}
