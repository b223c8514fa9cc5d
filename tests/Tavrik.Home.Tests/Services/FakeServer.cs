using Halvex;
using Halvex.Networking;

namespace Tavrik.Tests.Services;

/// <summary>Takes what the screens ask for. An <see cref="ErrorResult"/> refuses it; without an answer they wait.</summary>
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
