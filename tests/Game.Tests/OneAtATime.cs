// A process runs one game at a time.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

// What a test makes the game log is shown only where the test fails.
[assembly: CaptureConsole]
