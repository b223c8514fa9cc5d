using Halvex;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests;

/// <summary>The game's own content, as it lies beside the sources.</summary>
static class Content
{
    static readonly Lock _loading = new();
    static readonly ProcessValue<HeadlessGame> _game = new();

    /// <summary>The packed tables and texts.</summary>
    public static byte[] Tables { get; } = GameContent.Pack(ContentSources.ReadTables(Folder("content"),
        BoardSources.ReadFolder(Folder("content/board"))));
    public static byte[] Texts { get; } = GameContent.Pack(ContentSources.ReadTexts(Folder("content"), "en_us"));

    /// <summary>The game without a window that all tests of a process share.</summary>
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

    /// <summary>Fills the data store with the game's tables and texts.</summary>
    public static void LoadWorld() => GameContent.Load(Tables, Texts);

    /// <summary>New players begin with most parts of the game, which scripts would open one after the other.</summary>
    public static void OpenGame() => DataStorage.GetObject<GameData>("NewPlayer")!.OpenedGameSystem =
    [
        GameSystemEnum.GoldCat, GameSystemEnum.RingCat, GameSystemEnum.ShopCard, GameSystemEnum.ChallengeCat, GameSystemEnum.ProtectCat,
        GameSystemEnum.PetStrengthen, GameSystemEnum.SoloAdventure, GameSystemEnum.BlackIronActivity,
    ];

    public static string Folder(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)) && File.Exists(Path.Combine(folder.FullName, "Quorl.slnx")))
                return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException(name);
    }

    /// <summary>Fills the board's tables, once for all tests that ask.</summary>
    public static void LoadBoard()
    {
        lock (_loading)
            if (GameConfigInfoManager.Global.Count == 0) BoardConfiguration.Load(BoardSources.ReadFolder(Folder("content/board")));
    }
}
