/*
 * Finds tests by name and runs them one at a time through xunit's own framework. Find turns each
 * test case into a string that Run can turn back, so the two need not happen in the same process.
 * xunit works on other threads and answers with messages, and the nested Messages makes of them a
 * sequence that blocks until the closing message has come.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Quarn.Tests.Runner;

/// <summary>Has xunit find and run the tests of this assembly.</summary>
sealed class TestAssembly : IDisposable
{
    static readonly Assembly Tests = typeof(TestAssembly).Assembly;

    readonly XunitTestFramework xunit = new(new NullMessageSink());

    public static string Location => Tests.Location;

    /// <summary>
    /// Made on first use and kept, so finding alone needs none and later runs share it.
    /// </summary>
    ITestFrameworkExecutor Executor => field ??= xunit.GetExecutor(Tests.GetName());

    public List<QueuedTest> Find(string word)
    {
        var (discoverer, messages) = (xunit.GetDiscoverer(new ReflectionAssemblyInfo(Tests)), new Messages());
        discoverer.Find(includeSourceInformation: false, messages, new UsualOptions());
        // Find above returns before the search is over, and reading the messages is what waits for
        // it.
        return [.. messages.Until<IDiscoveryCompleteMessage>().OfType<ITestCaseDiscoveryMessage>()
            .Where(found => found.TestCase.DisplayName.Contains(word, StringComparison.OrdinalIgnoreCase))
            .Select(found => new QueuedTest(found.TestCase.DisplayName, discoverer.Serialize(found.TestCase)))];
    }

    public Outcome Run(QueuedTest test)
    {
        var (clock, messages) = (Stopwatch.StartNew(), new Messages());
        Executor.RunTests([Executor.Deserialize(test.Case)], messages, new UsualOptions());
        // Reading takes the messages out of the collection, so they are kept in a list. A second
        // reading would wait forever.
        var all = messages.Until<ITestAssemblyFinished>().ToList();

        // Failures outside a test, such as in cleaning up its class, have this interface too and
        // count as well.
        var failures = all.OfType<IFailureInformation>().Select(failure => Describe(failure, test));
        var skipped = all.OfType<ITestSkipped>().Select(test => test.Reason);
        return new(test.Name, all.OfType<ITestPassed>().Count(), [.. failures], [.. skipped], clock.Elapsed.TotalSeconds);
    }

    public void Dispose() => xunit.Dispose();

    /// <summary>
    /// A failure outside a test has no display name or output, so it goes by the name of the case.
    /// </summary>
    static string Describe(IFailureInformation failure, QueuedTest test) => string.Join('\n',
        (failure as ITestFailed)?.Test.DisplayName ?? test.Name,
        ExceptionUtility.CombineMessages(failure),
        ExceptionUtility.CombineStackTraces(failure),
        (failure as ITestFailed)?.Output).TrimEnd();

    /// <summary>What xunit reports from its own threads.</summary>
    sealed class Messages : LongLivedMarshalByRefObject, IMessageSink
    {
        readonly BlockingCollection<IMessageSinkMessage> waiting = [];

        /// <summary>
        /// True tells xunit to go on.
        /// </summary>
        public bool OnMessage(IMessageSinkMessage message) => waiting.TryAdd(message);

        /// <summary>
        /// The closing message is taken out but not passed on. Nothing else ends the sequence.
        /// </summary>
        public IEnumerable<IMessageSinkMessage> Until<TLast>() =>
            waiting.GetConsumingEnumerable().TakeWhile(message => message is not TLast);
    }

    sealed class UsualOptions : ITestFrameworkDiscoveryOptions, ITestFrameworkExecutionOptions
    {
        /// <summary>
        /// No option has a value, which leaves xunit to its defaults.
        /// </summary>
        public TValue GetValue<TValue>(string name) => default!;

        public void SetValue<TValue>(string name, TValue value) { }
    }
}
