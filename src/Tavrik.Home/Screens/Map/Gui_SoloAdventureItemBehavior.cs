/*
 * Draws one solo adventure as an island; a press sends out a request with the price and a callback
 * that starts the adventure.
 */
namespace Tavrik;

public sealed class Gui_SoloAdventureItemBehavior() : ViewBehaviour<PlayerSoloAdventureItem>(provideMe: false)
{
    Button _button = null!;

    /// <summary>The index of the adventure among the player's solo adventures.</summary>
    public int Index { get; set; }

    protected override void Build() =>
        Frame(126, 105, null, _button = IconButton("Islands/SoloAdventure1", HandleStartAdventure1).Sized(126, 105).Center());

    /// <summary>
    /// Index has to be set before this runs. Even values such as 0 and 2 share one picture, odd
    /// ones the other.
    /// </summary>
    protected override void UpdateDisplay()
    {
        _button.Skin = new(Index % 2 == 0 ? "Islands/SoloAdventure1" : "Islands/SoloAdventure2") { Sound = Skin.Button.Sound };
        _button.Id($"SoloAdventure_{Index}", "NormalButton");
    }

    /// <summary>
    /// The price is worked out at the press, but StartCallBack reads Index and Data only when it is
    /// called.
    /// </summary>
    void HandleStartAdventure1() => Handle(new ActivityStartVo
    {
        Title = ClientText.SoloAdventure,
        Description = DataStorage.GetObject<ClientTextInfo>("ClientText.SoloAdventure")?.Description,
        Vitality = LevelStarter.GetSoloAdventurePrice(Index, Data),
        StartCallBack = () => LevelStarter.StartSoloAdventure(Index, Data),
    });
}
