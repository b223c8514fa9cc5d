using Halvex;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests;

/// <summary>The game's own content, loaded from its source files.</summary>
static class Content
{
    static readonly Lock _loading = new();
    static readonly ResettableValue<HeadlessGame> _game = new();

    /// <summary>The tables and texts as the game downloads them.</summary>
    public static byte[] Tables { get; } = GameContent.Pack(ContentSources.ReadTables(Folder("content"),
        BoardSources.ReadFolder(Folder("content/board"))));
    public static byte[] Texts { get; } = GameContent.Pack(ContentSources.ReadTexts(Folder("content"), "en_us"));

    /// <summary>A game without a window, which all tests of a process share.</summary>
    public static HeadlessGame Game
    {
        get
        {
            if (_game.Value is { } game) return game;
            LoadWorld();
            LoadBoard();
            return _game.Value = HeadlessGame.Shared;
        }
    }

    /// <summary>Loads the game's tables and texts into the data store.</summary>
    public static void LoadWorld() => GameContent.Load(Tables, Texts);

    /// <summary>Unlocks most parts of the game for new players. Otherwise, the scripts would unlock them one by one.</summary>
    public static void UnlockParts() => DataStorage.GetObject<GameData>("NewPlayer")!.OpenedGameSystem =
    [
        GameSystemEnum.GoldCat, GameSystemEnum.RingCat, GameSystemEnum.ShopCard, GameSystemEnum.ChallengeCat, GameSystemEnum.ProtectCat,
        GameSystemEnum.PetStrengthen, GameSystemEnum.SoloAdventure, GameSystemEnum.BlackIronActivity,
    ];

    public static string Folder(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)) && File.Exists(Path.Combine(folder.FullName, "Quorl.slnx")))
                return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException(name);
    }

    /// <summary>Loads the tables of the board, unless another test has already done so.</summary>
    public static void LoadBoard()
    {
        lock (_loading)
            if (GameConfigInfoManager.Global.Count == 0)
                BoardConfiguration.Load(BoardSources.ReadFolder(Folder("content/board")));
    }
}
