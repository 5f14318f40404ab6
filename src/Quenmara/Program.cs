Console.WriteLine("Quenmara");
