using Quarn.Tests.Runner;

// A process can hold only one game, so the tests are shared out among several. "dotnet test" runs them too, in one.
return args switch
{
    [] => TestRun.Run(""),
    [Worker.Option, var folder] => Worker.Run(new(folder)),
    [var word] => TestRun.Run(word),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("./test [WORD]   runs all tests, or those with WORD in their name");
    return 2;
}
