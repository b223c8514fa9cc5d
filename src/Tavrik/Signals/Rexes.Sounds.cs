/*
 * Requests music and sounds, and holds a switch for each of the two. Callers raise an action, some
 * with a string, a number or a RareValue, and need no reference to the code that plays it. Each
 * path is "Audio." followed by the name of the field.
 */
namespace Tavrik;

// Music and sounds.
partial class Rexes
{
    public static readonly VuzAction<string> PlayBGMLoop = new(VuzTree.Global, "Audio.PlayBGMLoop");
    public static readonly VuzAction<string> PlayBGMOnce = new(VuzTree.Global, "Audio.PlayBGMOnce");
    public static readonly VuzAction PlayBGM_MainUI = new(VuzTree.Global, "Audio.PlayBGM_MainUI");
    public static readonly VuzAction PlayBGM_Game = new(VuzTree.Global, "Audio.PlayBGM_Game");
    /// <summary>
    /// Has its own path and takes a number, so listeners of PlayBGM_Game have to subscribe here
    /// separately.
    /// </summary>
    public static readonly VuzAction<int> PlayBGM_Game_Id = new(VuzTree.Global, "Audio.PlayBGM_Game_Id");
    public static readonly VuzAction<string> PlaySound = new(VuzTree.Global, "Audio.PlaySound");
    public static readonly VuzAction<string> PlaySoundOverlap = new(VuzTree.Global, "Audio.PlaySoundOverlap");
    public static readonly VuzAction PlayClick = new(VuzTree.Global, "Audio.PlayClick");
    public static readonly VuzAction<RareValue> PlayRare = new(VuzTree.Global, "Audio.PlayRare");
    public static readonly VuzAction<string> PlaySoundLoop = new(VuzTree.Global, "Audio.PlaySoundLoop");
    /// <summary>
    /// Takes a string like PlaySoundLoop, so it can name one loop, which StopAllSound can't.
    /// </summary>
    public static readonly VuzAction<string> StopSoundLoop = new(VuzTree.Global, "Audio.StopSoundLoop");
    public static readonly VuzAction StopAllBgm = new(VuzTree.Global, "Audio.StopAllBgm");
    public static readonly VuzAction StopAllSound = new(VuzTree.Global, "Audio.StopAllSound");
    /// <summary>
    /// Neither switch gets a starting value here, and the default of a bool is false.
    /// </summary>
    public static readonly VuzProperty<bool> SoundEnabled = new(VuzTree.Global, "Audio.SoundEnabled");
    public static readonly VuzProperty<bool> BGMEnabled = new(VuzTree.Global, "Audio.BGMEnabled");
}
