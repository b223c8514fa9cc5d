namespace Halvex.Tests.Serving;

[RecordFamily("5cbd6b0c-9a2f-4a52-8a53-1d6f3a0a5f7e")]
public partial class ServingFormatter;

/// <summary>Asks for a dish; the reply is an <see cref="OrderResult"/>.</summary>
[Record]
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

/// <summary>Comes by itself when a dish is done.</summary>
[Record]
public partial class DishReady
{
    public int Number;
}
