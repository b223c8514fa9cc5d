Console.WriteLine("Quorl");
