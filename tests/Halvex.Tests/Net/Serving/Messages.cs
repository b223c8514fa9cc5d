namespace Halvex.Tests.Serving;

// All that a protocol takes: the sender, the places of the updaters and the server's dispatch follow from it.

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

/// <summary>A waiter: has no answer, but a channel of its own.</summary>
[Record, Request<EmptyResult>(4)]
public partial class Call;

[Record, Notification]
public partial class DishReady
{
    public int Number;
}
