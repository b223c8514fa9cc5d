namespace Halvex.Tests.Serving;

// A complete protocol. From these declarations, the generator creates the sender, the updaters and the server's commands.

[RecordFamily("5cbd6b0c-9a2f-4a52-8a53-1d6f3a0a5f7e")]
public partial class ServingFormatter;

[Record, Request<OrderResult>]
public partial class Order
{
    public string Dish;
    [Secret] public string CardNumber;
}

[Record]
public partial class OrderResult
{
    public int Number;
    public string Note;
}

/// <summary>Calls the waiter. The reply contains no data, and the request has its own channel.</summary>
[Record, Request<EmptyResult>(4)]
public partial class Call;

[Record, Notification]
public partial class DishReady
{
    public int Number;
}
