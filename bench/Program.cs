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
    default:
        Console.WriteLine("bench sounds RECIPES [WAV FOLDER]\nbench dispatch\nbench packets");
        break;
}
