Console.WriteLine("Vitrail");
