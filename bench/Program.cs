using BenchmarkDotNet.Running;

switch (args)
{
    case ["sounds", var recipes, ..]:
        SoundSheet.Print(recipes, args.ElementAtOrDefault(2));
        break;
    case ["dispatch"]:
        BenchmarkRunner.Run<DispatchBench>();
        break;
    default:
        Console.WriteLine("bench sounds RECIPES [WAV FOLDER]\nbench dispatch");
        break;
}
