using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Quarn.Engine;

/// <summary>One request under way. A routine yields its <see cref="End"/>, and then reads the answer or the error.</summary>
public sealed class Download : IDisposable
{
    public const int NoStatus = -1;

    readonly CancellationTokenSource cancellation = new();
    readonly Task<Answer> answer;
    readonly Func<bool> isOverdue = static () => false;

    internal Download(HttpClient client, HttpRequestMessage request, Clock clock, float timeout)
    {
        var lastStep = clock.StepNumber + timeout * Clock.StepsPerSecond; // Steps go on while game time stands still.
        isOverdue = () => clock.StepNumber >= lastStep;
        answer = Ask(client, request, cancellation.Token);
    }

    Download(Answer known) => answer = Task.FromResult(known);

    /// <summary>Ends with the answer or the time-out, in the next step at the earliest.</summary>
    public Wait End => Wait.Until(() => IsDone);

    public bool IsDone => HasAnswer || isOverdue();

    public bool HasTimedOut => !HasAnswer && isOverdue();

    public int Status => Result.Status;

    /// <summary>Null after a good answer.</summary>
    public string? Error => Result.Error;

    /// <summary>Null if no answer came.</summary>
    public IEnumerable<KeyValuePair<string, IEnumerable<string>>>? Headers => Result.Headers;

    public byte[] Bytes => Result.Bytes;

    public string Text => Encoding.UTF8.GetString(Bytes);

    internal bool HasAnswer => answer.IsCompleted;

    Answer Result => HasAnswer ? answer.Result : new(NoStatus, [], "Request timed out");

    public static Download Failed(string error) => new(new(NoStatus, [], error));

    public static Download Of(byte[] bytes) => new(new((int)HttpStatusCode.OK, bytes, null));

    /// <summary>Abandons the request if it is still under way.</summary>
    public void Dispose() => cancellation.Cancel();

    internal void WaitForAnswer(TimeSpan patience) => answer.Wait(patience);

    static async Task<Answer> Ask(HttpClient client, HttpRequestMessage request, CancellationToken abandoned)
    {
        try
        {
            using var response = await client.SendAsync(request, abandoned).ConfigureAwait(false);
            var bytes = await response.Content.ReadAsByteArrayAsync(abandoned).ConfigureAwait(false);
            var status = (int)response.StatusCode;
            var error = response.IsSuccessStatusCode ? null : $"{status} {response.ReasonPhrase}";
            return new(status, bytes, error, response.Headers);
        }
        catch (Exception error)
        {
            return new(NoStatus, [], error.Message);
        }
    }

    sealed record Answer(int Status, byte[] Bytes, string? Error, HttpResponseHeaders? Headers = null);
}
