using System.Net;
using Stage.Desktop;
using Tavrik.Data;
using Tavrik.Samples;

namespace Quorl.Desktop;

/// <summary>The options from the command line.</summary>
sealed class Options
{
    const string Help = """
        ./play                         starts the game
          --level KEY                  plays one level, such as Level_1_01
          --seed NUMBER                with a fixed random seed
          --replay FILE                shows a recorded game; "last" is the most recent one
          --scene NAME                 starts with another scene; an unknown name lists them all
          --player NAME                for a screen by itself: new, rich or empty
          --language CODE              such as en_us, zh_cn or zh_tw
          --size WIDTHxHEIGHT          size of the window, 540x960 by default
          --server ADDRESS:PORT        logs in to servers that were started with --serve
          --developer                  with the tools for developers; tools/monitor shows its logs
          --trace                      the same, and tools/monitor shows every change of the state

        ./play --serve PORT            runs only the servers, for games on this machine
          --resources FOLDER           games download the packed content from this folder
          --ask-before-downloads       players are asked first
          --versions FILE              only the versions of the game in this file can log in

        ./shot SCENE FILE.png          takes a picture of a scene
          --after SECONDS              of game time before the picture, 1 by default
          --film COUNT,SECONDS         takes COUNT pictures, SECONDS apart, side by side
          --click X,Y@SECONDS          clicks before the picture; the page has 500 x 890 units
          --drag X,Y,X,Y@SECONDS       drags from one place to another, for half a second
          --key NAME@SECONDS           presses a key, such as Escape
          --type TEXT@SECONDS          types
        """;

    // The maximum width and height of the window. A larger one may be more than the graphics card can draw on.
    const int MaxPixels = 8192;

    public string? Scene { get; private set; }
    public string? Level { get; private set; }
    public int? Seed { get; private set; }

    /// <summary>The sample player for a screen that is shown on its own.</summary>
    public string Player { get; private set; } = "new";

    /// <summary>The new language, or null to keep the one in the settings.</summary>
    public string? Language { get; private set; }

    /// <summary>The file of a recorded game, or "last" for the most recent one.</summary>
    public string? Replay { get; private set; }

    /// <summary>The address of another login server, or null to start one.</summary>
    public IPEndPoint? Server { get; private set; }

    /// <summary>The port for servers without a game, or null to start the game.</summary>
    public int? Serve { get; private set; }

    /// <summary>The folder with the packed content for other games, or null if they use their own.</summary>
    public string? Resources { get; private set; }

    public bool AsksBeforeDownloads { get; private set; }

    /// <summary>The file with the versions that can log in, or null if all can.</summary>
    public string? Versions { get; private set; }

    public int Width { get; private set; } = 540;
    public int Height { get; private set; } = 960;
    public ScreenshotOptions? Photo { get; private set; }
    public bool IsDeveloper { get; private set; }

    /// <summary>Whether the state monitor gets every change of the state.</summary>
    public bool SendsStateToMonitor { get; private set; }

    /// <summary>Parses the arguments. Returns null and a message if they are invalid or ask for help.</summary>
    public static Options? Parse(string[] arguments, out string complaint)
    {
        complaint = Help;
        var options = new Options();
        var photo = new ScreenshotOptions();
        for (var i = 0; i < arguments.Length; i++)
        {
            var option = arguments[i];
            if (options.ReadSwitch(option)) continue;
            if (++i == arguments.Length) return null;
            try
            {
                if (!options.Read(option, arguments[i], photo)) return null;
            }
            catch (Exception e) when (e is FormatException or OverflowException)
            {
                var usage = Help.Split('\n').First(line => line.Contains(option + " "));
                complaint = $"{option} {arguments[i]} is invalid.\n{usage}";
                return null;
            }
        }
        return options;
    }

    /// <summary>Reads an option that has no value. Returns false for all others.</summary>
    bool ReadSwitch(string option)
    {
        switch (option)
        {
            case "--developer": IsDeveloper = true; return true;
            case "--trace": IsDeveloper = SendsStateToMonitor = true; return true;
            case "--ask-before-downloads": AsksBeforeDownloads = true; return true;
            default: return false;
        }
    }

    bool Read(string option, string value, ScreenshotOptions photo)
    {
        switch (option)
        {
            case "--scene": Scene = value; break;
            case "--level": Level = value; break;
            case "--player": Player = OneOf(SamplePlayers.Names, value); break;
            case "--language": Language = OneOf(ContentSources.Languages(Folders.Content), value); break;
            case "--server":
                Server = IPEndPoint.Parse(value);
                if (Server.Port == 0) throw new FormatException();
                break;
            case "--serve": Serve = ushort.Parse(value); break;
            case "--resources": Resources = value; break;
            case "--versions": Versions = value; break;
            case "--seed": Seed = int.Parse(value); break;
            case "--replay": Replay = value; break;
            case "--size":
                var size = Numbers(value, 'x', 2);
                (Width, Height) = ((int)size[0], (int)size[1]);
                if (Width is < 1 or > MaxPixels || Height is < 1 or > MaxPixels) throw new FormatException();
                break;
            case "--photo":
                Photo = photo;
                photo.File = value;
                break;
            case "--after": photo.After = Numbers(value, ',', 1)[0]; break;
            case "--film":
                var film = Numbers(value, ',', 2);
                (photo.Count, photo.Every) = ((int)film[0], film[1]);
                if (photo.Count < 1) throw new FormatException();
                break;
            default:
                // The text can contain the separator, so the last one counts.
                var at = value.LastIndexOf('@');
                if (at < 0) throw new FormatException();
                return UserActions.Plan(photo, option, value[..at], Numbers(value[(at + 1)..], ',', 1)[0]);
        }
        return true;
    }

    static string OneOf(IEnumerable<string> known, string value) => known.Contains(value) ? value : throw new FormatException();

    /// <summary>Parses exactly this many numbers.</summary>
    public static float[] Numbers(string text, char separator, int count)
    {
        var numbers = text.Split(separator).Select(n => float.Parse(n)).ToArray();
        return numbers.Length == count && numbers.All(float.IsFinite) ? numbers : throw new FormatException();
    }
}
