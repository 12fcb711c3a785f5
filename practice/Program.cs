System.Console.WriteLine("practice");
