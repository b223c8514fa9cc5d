/*
 * Chooses a measurement by the first argument and passes the others on to it. Each case runs one
 * measurement and ends the program, and arguments that fit no case print the help.
 */
using Bench.Levels;
using Bench.Months;
using Bench.Packets;
using BenchmarkDotNet.Running;

// The cases are tried from top to bottom. A pattern without `..` needs exactly that many
// arguments, so `packets 5` or `login` without a folder prints the help.
switch (args)
{
    // Without a third argument, the output is null and SoundSheet writes no WAV files.
    case ["sounds", var recipes, ..]:
        SoundSheet.Print(recipes, args.ElementAtOrDefault(2));
        break;
    case ["dispatch"]:
        BenchmarkRunner.Run<DispatchBench>();
        break;
    case ["packets"]:
        BenchmarkRunner.Run<PacketBench>();
        break;
    case ["stage", ..]:
        StageSteps.Print(args.ElementAtOrDefault(1));
        break;
    case ["window", var content]:
        WindowFrames.Print(content);
        break;
    case ["login", var content]:
        LoginData.Print(content);
        break;
    case ["board"]:
        BoardGames.Print();
        break;
    // Runs 200 games if no number is given. Text that isn't a whole number makes int.Parse throw,
    // and the help isn't shown.
    case ["checksums", ..]:
        Checksums.Print(int.Parse(args.ElementAtOrDefault(1) ?? "200"));
        break;
    // The first argument is read as the number of games, so a level or group can only follow it,
    // as in `levels 50 pets`.
    case ["levels", ..]:
        LevelTrials.Print(int.Parse(args.ElementAtOrDefault(1) ?? "100"), args.ElementAtOrDefault(2));
        break;
    case ["net"]:
        RoundTrips.Print();
        break;
    case ["start", var program]:
        StartTimes.Print(program);
        break;
    // Has to come before the next case, which also matches four elements but would ignore the
    // days.
    case ["month", var content, var name, var days]:
        MonthOfPlay.Print(content, name, int.Parse(days));
        break;
    // Takes `month CONTENT` with or without a habit. The name is null if it is missing, and the
    // number of days is left to MonthOfPlay.
    case ["month", var content, ..]:
        MonthOfPlay.Print(content, args.ElementAtOrDefault(2));
        break;
    case ["servers", var content]:
        ServerRequests.Print(content);
        break;
    case ["main", var content]:
        MainScreen.Print(content);
        break;
    case ["world", var content]:
        WorldLoads.Print(content);
        break;
    default:
        // The indentation of the closing quotes is cut from each line, so no line of the text may
        // be indented less than they are.
        Console.WriteLine("""
            CONTENT is the folder `content`, PROGRAM is src/Quorl.Desktop/bin/publish/Quorl.Desktop.dll after a `./play`.

            How long players wait
              start PROGRAM              from the start of the program to the end of the login
              login CONTENT              the part of a login in which the client reads an advanced player's data
              world CONTENT              loading tables and texts
              main CONTENT               opening and scrolling the main screen
              window CONTENT             frames of a full board in the window
            How difficult the game is
              levels [GAMES] [LEVEL | pets | neighbours | islands | raids | recordings | activities | guilds]
                                         how often players win, and what they lack when they lose; for raids, how often
                                         neighbours win their attacks on players' kitchens
              month CONTENT [casual | eager | evening] [DAYS]
                                         what players earn and meet in a month
            How fast its parts are
              board                      games without a window
              stage [DRAWINGS]           steps and frames of a full board without a window
              servers CONTENT            changes that the servers store
              net                        requests and replies
              packets                    encoding and decoding a player's data
              dispatch                   calling the listeners of a path
            Other measurements
              checksums [GAMES]          random games, to compare before and after a change
              sounds RECIPES [WAV FOLDER]
                                         length, loudness and pitch of the sounds in the folder RECIPES
            """);
        break;
}
