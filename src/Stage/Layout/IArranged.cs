namespace Stage;

/// <summary>Works out sizes or places some time after a change, so that ten changes cost one pass.</summary>
interface IArranged
{
    void Arrange();
}
