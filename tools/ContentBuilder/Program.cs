/*
 * Finds the checkout, runs the one command that the arguments name and returns its exit code.
 * Without arguments it builds the content. Commands that go through AfterBuild build first and
 * show their result only if that succeeded; sheet, sounds and listen are called without that step.
 */
using System.Runtime;
using Quarn.ContentBuilder;

var project = Project.Find();

// Most of a small build is the runtime compiling this program.
// It notes what it compiled, and next time does that on another core.
ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
// Only the plain build is profiled, so that other commands don't alter its notes. The root must be
// set before, as the file name is relative to it.
if (args is []) ProfileOptimization.StartProfile("build.jitprofile");

// The patterns fix the number of arguments: "sheet" takes one or two more, so none or three lead
// to the usage. A pattern with ".." also matches no further words and then passes an empty array.
return args switch
{
    [] => new Build(project).Run(),
    ["sheet", var bundle] => SheetCommand.Run(project, bundle),
    ["sheet", var bundle, var partOfName] => SheetCommand.Run(project, bundle, partOfName),
    ["people", .. var words] => AfterBuild(() => PeopleSheets.Write(project, words)),
    ["worn", .. var word] => AfterBuild(() => WornSheets.Write(project, string.Join(' ', word))),
    ["held", .. var words] => AfterBuild(() => HeldSheets.Write(project, words)),
    ["seated", .. var places] => AfterBuild(() => SeatSheets.Write(project, places)),
    ["unplaced"] => AfterBuild(() => UnplacedKinds.Print(project)),
    ["sounds"] => SoundList.Print(project, ""),
    ["sounds", var filter] => SoundList.Print(project, filter),
    ["listen"] => ListenCommand.Run(project, ""),
    ["listen", var filter] => ListenCommand.Run(project, filter),
    ["mix", .. var places] => AfterBuild(() => MixTable.Print(project, places)),
    _ => Usage(),
};

// Any code but 0 is bound to failure and returned as it is, and show never runs. If the build
// returns 0, the exit code is that of show.
int AfterBuild(Func<int> show) => new Build(project).Run() is not 0 and var failure ? failure : show();

static int Usage()
{
    // Goes to the error stream, so that it doesn't mix with output that is piped on.
    Console.Error.WriteLine("""
        ./build                       checks and packs the content
        ./build sheet BUNDLE [NAME]   paints the drawings of a bundle, or those with NAME in their name, into out/sheets
        ./build people [WORD...]      paints the cast, clothes, hats, haircuts and faces into out/sheets (those so named)
        ./build worn [WORD]           paints everything worn (with WORD in its name) on all ages and creatures into out/sheets
        ./build held [WORD...]        paints everything that hands take into both hands of a child and a baby (those so named)
        ./build seated [PLACE...]     paints everybody on every seat and bed of a place into out/sheets
        ./build unplaced              lists components, things and settings that no place uses, and recipes without their foods
        ./build sounds [NAME]         lists the sounds and tunes by file (those so named, or of the file NAME)
        ./build listen [NAME]         writes the sounds (whose names contain NAME) to out/listen: WAV, picture, report
        ./build mix [PLACE...]        prints how loud each place is to a listener, and which sounds stand out there
        """);
    return 2;
}
