using Halvex.Networking;

namespace Halvex.Tests.Serving;

// What follows from the declaration of the messages: an event for each that arrives, an operation for each request with
// its reply and channel, and a place for each updater.

public sealed class ServingSender : NetworkSender
{
    public event Action<OrderResult>? OrderResultNotify;
    public event Action<DishReady>? DishReadyNotify;

    public ServingSender()
    {
        Receive(() => OrderResultNotify);
        Receive(() => DishReadyNotify);
    }

    public IFuture<OrderResult> SendOrder(Order request, NetworkDeliveryMethods method = NetworkDeliveryMethods.Default, int channel = 1) =>
        Send<Order, OrderResult>(request, method, channel);
}

public sealed partial class OrderResultUpdater : NetworkUpdater<OrderResult>;

public sealed partial class DishReadyUpdater : NetworkUpdater<DishReady>;

public sealed class ServingUpdaterFamily : NetworkUpdaterFamily
{
    public ServingUpdaterFamily() : base("5cbd6b0c-9a2f-4a52-8a53-1d6f3a0a5f7e", "Halvex.Tests.Serving.Serving")
    {
        RegisterUpdater(new OrderResultUpdater());
        RegisterUpdater(new DishReadyUpdater());
    }
}
