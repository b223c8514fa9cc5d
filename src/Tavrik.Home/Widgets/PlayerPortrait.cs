namespace Tavrik;

/// <summary>A player's portrait in the hatch of their stall. It is 100 x 130 units large.</summary>
public sealed class PlayerPortrait : Component
{
    Image _face = null!;

    /// <summary>Neighbours have their own portraits. All other players are shown as a cat.</summary>
    public void Show(long playerId)
    {
        var own = $"Neighbours/{playerId}";
        _face.Key = Theatre.Pictures.All.ContainsKey(own) ? own : "Pets/CatHappy";
    }

    protected override void Build()
    {
        Object.Size = new(100, 130);
        Object.With(Image("Cards/PortraitNeighbour").At(0, 0), _face = Image(null, 100, 130).At(0, 0));
    }
}
