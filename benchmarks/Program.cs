using System;
using Benchmarks;

switch (args)
{
    case ["drawing"]:
        DrawingBenchmark.Run();
        break;
    default:
        Console.WriteLine("benchmarks drawing    what a frame of the roster costs");
        break;
}
