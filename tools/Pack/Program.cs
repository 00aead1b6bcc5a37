Console.WriteLine("Pack");
