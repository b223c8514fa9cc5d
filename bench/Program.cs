if (args is ["sounds", var recipes, ..]) SoundSheet.Print(recipes, args.ElementAtOrDefault(2));
else Console.WriteLine("bench sounds RECIPES [WAV FOLDER]");
