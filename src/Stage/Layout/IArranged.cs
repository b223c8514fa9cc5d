namespace Stage;

/// <summary>Calculates sizes or positions some time after a change, so that several changes need only one calculation.</summary>
interface IArranged : INode
{
    void Arrange();
}
