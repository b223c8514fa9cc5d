using Bench.Levels;
using Bench.Months;
using Bench.Packets;
using BenchmarkDotNet.Running;

switch (args)
{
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
    case ["checksums", ..]:
        Checksums.Print(int.Parse(args.ElementAtOrDefault(1) ?? "200"));
        break;
    case ["levels", ..]:
        LevelTrials.Print(int.Parse(args.ElementAtOrDefault(1) ?? "100"), args.ElementAtOrDefault(2));
        break;
    case ["net"]:
        RoundTrips.Print();
        break;
    case ["start", var program]:
        StartTimes.Print(program);
        break;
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
        Console.WriteLine("""
            bench sounds RECIPES [WAV FOLDER]
            bench dispatch
            bench packets
            bench login CONTENT
            bench net
            bench board
            bench checksums [GAMES]
            bench levels [GAMES] [LEVEL | pets | neighbours | recordings | activities | guilds]
            bench stage [DRAWINGS]
            bench window CONTENT
            bench main CONTENT
            bench world CONTENT
            bench servers CONTENT
            bench start PROGRAM
            bench month CONTENT [casual | eager | evening]
            """);
        break;
}
