using Lanternfall.Benchmarks;

// dotnet run -c Release --project benchmarks
FrameBenchmark.Run();
ObjectBenchmark.Run();
ChartBenchmark.Run();
PlayingBenchmark.Run();
HopBenchmark.Run();
