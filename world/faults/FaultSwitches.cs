using System.Text;
using Microsoft.AspNetCore.Http;
using Tessary.World.Hosting;

namespace Tessary.World.Faults;

/// <summary>
/// Makes the world misbehave, for tests. The target of a fault is a game method ("CityMapService.placeBuilding"), a whole service
/// ("LogService") or any part of a path ("/re-login"). Clients send game methods in batches, and a fault affects the whole batch.
/// </summary>
public sealed class FaultSwitches
{
    /// <summary>A value for the parameter <c>times</c> of the methods below: the fault lasts until it is released.</summary>
    public const int Always = int.MaxValue;

    private const int SightingsKept = 4096;
    private readonly Lock gate = new();
    private readonly List<Fault> faults = [];
    private readonly Queue<Sighting> sightings = new();
    private readonly TimeProvider clock;

    internal FaultSwitches(TimeProvider clock) => this.clock = clock;

    /// <summary>The world answers every request with status 503, except those to the content network.</summary>
    public bool Maintenance { get; set; }

    /// <summary>Saving fails, as if the disk were full.</summary>
    public bool FullDisk { get; set; }

    /// <summary>The version check demands a newer client.</summary>
    public bool ForceUpdate { get; set; }

    /// <summary>Sockets stay open but send nothing, not even heart-beats.</summary>
    public bool SilentSockets { get; set; }

    /// <summary>
    /// New sockets agree on no heart-beats. So a client whose clock runs faster than real time does not take them for dead.
    /// </summary>
    public bool NoHeartBeats { get; set; }

    /// <summary>How many replies are being held back at the moment.</summary>
    public int RepliesKept
    {
        get
        {
            lock (gate)
                return faults.Sum(fault => fault.RepliesKept);
        }
    }

    /// <summary>Carries the request out and keeps the reply back until the fault is released.</summary>
    public Fault Hold(string target, int times = 1) => Delay(target, Timeout.InfiniteTimeSpan, times);

    /// <summary>Carries the request out, and sends the reply only after a delay on the world's clock.</summary>
    public Fault Delay(string target, TimeSpan delay, int times = 1) => Set(target, times, async (fault, exchange, context) =>
    {
        var reply = exchange.Answer();
        var waited = Task.Delay(delay, clock, context.RequestAborted);
        await fault.KeepUntilAsync(waited);
        await reply.SendAsync(context);
    });

    /// <summary>Breaks the connection without carrying the request out.</summary>
    public Fault DropRequest(string target, int times = 1) => Set(target, times, (_, _, context) => Break(context));

    /// <summary>Carries the request out and breaks the connection before the reply.</summary>
    public Fault DropReply(string target, int times = 1) => Set(target, times, (_, exchange, context) =>
    {
        exchange.Answer();
        return Break(context);
    });

    /// <summary>
    /// If the request is a batch of game methods, the client gets each response twice. Any other request is carried out twice.
    /// </summary>
    public Fault Repeat(string target, int times = 1) => Set(target, times, (_, exchange, context) =>
    {
        var first = exchange.Answer();
        var reply = exchange.Batch is null ? exchange.Answer() : new Reply(Batches.Join([first.Body, first.Body]));
        return reply.SendAsync(context);
    });

    /// <summary>Carries the request out, and sends half of the reply as if it were complete.</summary>
    public Fault CutOff(string target, int times = 1) => Set(target, times, (_, exchange, context) =>
    {
        var reply = exchange.Answer();
        return (reply with { Body = reply.Body[..(reply.Body.Length / 2)] }).SendAsync(context);
    });

    /// <summary>Carries the request out and announces the length of the whole reply, but sends only half of it.</summary>
    public Fault BreakOff(string target, int times = 1) => Set(target, times, (_, exchange, context) =>
    {
        var reply = exchange.Answer();
        return reply.SendBeginningAsync(context, reply.Body.Length / 2);
    });

    /// <summary>Answers with a status and nothing else, without carrying the request out.</summary>
    public Fault Refuse(string target, int status, int times = 1) =>
        Set(target, times, (_, _, context) => Reply.Empty(status).SendAsync(context));

    /// <summary>
    /// Answers with an exception record, in the form that the request's protocol uses, without carrying the request out.
    /// </summary>
    public Fault Refuse(string target, ExceptionVO exception, int times = 1) => Set(target, times, (_, exchange, context) =>
        (exchange.Batch is { } batch ? Batches.Exception(exception, batch) : Reply.Of(exception)).SendAsync(context));

    /// <summary>Answers with exactly this text and status 200, without carrying the request out.</summary>
    public Fault Answer(string target, string body, int times = 1) =>
        Set(target, times, (_, _, context) => new Reply(Encoding.UTF8.GetBytes(body)).SendAsync(context));

    /// <summary>Ends every fault, as <see cref="Fault.Release"/> does.</summary>
    public void ReleaseAll()
    {
        lock (gate)
            faults.ForEach(fault => fault.Release());
    }

    /// <summary>How many of the last few thousand requests match the target, whether or not a fault has affected them.</summary>
    public int Seen(string target)
    {
        lock (gate)
            return sightings.Count(sighting => sighting.Matches(target));
    }

    /// <summary>
    /// The targets of the last few thousand requests, without duplicates: the first method of a batch, or the path of any other
    /// request.
    /// </summary>
    public IReadOnlyList<string> SeenTargets()
    {
        lock (gate)
            return [.. sightings.Select(sighting => sighting.Methods.FirstOrDefault() ?? sighting.Path).Distinct()];
    }

    internal Task PlayAsync(Exchange exchange, HttpContext context)
    {
        var path = $"{context.Request.Path.Value} {context.Request.Headers.Range}".TrimEnd();
        var sighting = new Sighting(path, [.. exchange.Batch?.Select(each => $"{each.ServiceMethod}") ?? []]);
        Fault? fault;
        lock (gate)
        {
            if (sightings.Count == SightingsKept)
                sightings.Dequeue();
            sightings.Enqueue(sighting);
            fault = faults.Find(each => each.TryClaim(sighting));
        }

        return fault?.PlayAsync(exchange, context) ?? exchange.Answer().SendAsync(context);
    }

    private static Task Break(HttpContext context)
    {
        context.Abort();
        return Task.CompletedTask;
    }

    private Fault Set(string target, int times, Func<Fault, Exchange, HttpContext, Task> play)
    {
        var fault = new Fault(target, times, play);
        lock (gate)
            faults.Add(fault);
        return fault;
    }
}
