using Quarn.ContentBuilder;

var project = Project.Find();
return args switch
{
    [] => new Build(project, mayWriteLocks: true).Run(),
    ["--locked"] => new Build(project, mayWriteLocks: false).Run(),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        ./build                       checks and packs the content, and brings the lock files up to date
        ./build --locked              the same, but fails when a lock file is out of date
        """);
    return 2;
}
