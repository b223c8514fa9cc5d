/*
 * Two commands let a test decide how an order is answered. The first calls the test's function
 * inside Execute and returns its result straight away, and its access rules come from init
 * properties that the overrides pass on. The second returns a future that the test holds, and
 * notes in a list which of its callbacks ran.
 */
using Halvex.Networking;

namespace Halvex.Tests.Serving;

/// <summary>Answers orders with a function that the test provides.</summary>
sealed class OrderCommand(Func<Order, OrderResult?> cook) : NetworkCommand<Order, OrderResult>
{
    public bool IsPublic { get; init; }
    public string? Right { get; init; }
    public bool IsGroup { get; init; }

    public override bool IsPublicCommand => IsPublic;
    public override string? Claim => Right;
    public override bool IsNetworkGroupCommand => IsGroup;

    protected override OrderResult? Execute(NetworkSession session, INetworkInfo requestInfo, Order? request) => cook(request!);
}

/// <summary>Answers orders only when the test completes a future.</summary>
sealed class LateOrderCommand(IFuture<OrderResult> dish) : FutureNetworkCommand<Order, OrderResult>
{
    public override bool IsPublicCommand => true;
    public List<string> Heard { get; } = [];

    protected override IFuture<OrderResult> Execute(NetworkSession session, INetworkInfo requestInfo, Order? request) => dish;
    protected override void OnPostExecute(NetworkSession session, INetworkInfo requestInfo, object result) => Heard.Add("done");
    /// <summary>
    /// Success is noted as "done" and failure as its status code, so the list also shows the order.
    /// </summary>
    protected override void OnError(NetworkSession session, INetworkInfo requestInfo, ErrorResult error) => Heard.Add(error.StatusCode!);
}
