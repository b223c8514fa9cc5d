using Halvex;
using Halvex.Networking;

namespace Tavrik.Tests.Services;

/// <summary>
/// Records all requests. <see cref="Answer"/> returns the reply, an <see cref="ErrorResult"/> to refuse the request, or
/// null to leave it pending.
/// </summary>
sealed class FakeServer : NetworkRequest
{
    public List<object> Requests { get; } = [];
    public Func<object, object?> Answer { get; set; } = static _ => null;

    public override bool Send(object obj) => true;

    public override IFuture<TResult> Send<TRequest, TResult>(TRequest obj, NetworkDeliveryMethods method, int channel)
    {
        Requests.Add(obj!);
        return Answer(obj!) switch
        {
            ErrorResult error => new ErrorFuture<TResult>(error),
            TResult result => new ResultFuture<TResult>(result),
            _ => new Future<TResult>(),
        };
    }
}
