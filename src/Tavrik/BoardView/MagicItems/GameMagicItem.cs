namespace Tavrik.Game;

/// <summary>Shows the name of a magic item and how many of them the player has.</summary>
public sealed class GameMagicItem : Component
{
    public required MagicItemTypes MagicType { get; init; }
    public required string Name { get; init; }
    public required Label SkillNameText { get; init; }
    public required Label CardNumText { get; init; }

    public int CardNum { get; private set; }

    /// <summary>Reads the number from the player's data. It doesn't follow later changes.</summary>
    public void MagicItemDisplay()
    {
        if (TavrikClientGlobal.DataCache.GetMagicItemState(MagicType) is not { } state)
        {
            CardNumText.Text = "";
            return;
        }
        CardNum = state.CardNum;
        SkillNameText.Text = Name;
        CardNumText.Text = $"{CardNum}";
    }
}
