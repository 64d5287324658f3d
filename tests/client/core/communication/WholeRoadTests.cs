/*
 * Sends real client requests to a local world and checks what the game, the tracker, the log and
 * the server got to see. A test logs in as a new guest, usually arms a fault named by a piece of
 * the request, and sends through Send, Ask or Collect while Host pumps the frames. The fault has
 * to be armed before the request it is meant for leaves. An outcome is compared as text, such as
 * "retry 1, success", which lists in order what the sender was told. Money and Residences ask the
 * server again, so they show what was booked there.
 */
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Frame.Entry;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class WholeRoadTests : LocalWorldFixture
{
    private const string Residence = "R_Humans_Residential_1";
    private const string Placing = "CityMapService.placeBuilding";
    private static readonly IBackendRequestSettings Blocking = BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS;

    [Fact]
    public void A_fresh_client_reaches_its_city_without_a_complaint()
    {
        // Armed before the first call, so everything below depends on the client getting its
        // version in spite of a dropped request.
        World.Faults.DropRequest("/version");
        var version = Call<MobileVersionResponseVO>(
            $"{World.Address}/mobile/mobilemaster/version", new MobileVersionRequestVO { version = AppVersion.Text });
        LogInAsNewGuest();
        Ask(new RequestManifestServiceGetManifests());
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        var tables = $"{version.cdnUrl}/frontend/static/en_DK";
        // Each table is stored as key, underscore, value: key "Goods" with value "a" gives
        // Goods_a.json. Task.Run starts the download away from the test's synchronization context,
        // so blocking on Result cannot wait for a continuation that needs this very thread.
        var rows = version.staticFiles.SelectMany(table => WireJson.Deserialize<List<AbstractVO>>(
            Task.Run(() => http.GetByteArrayAsync($"{tables}/{table.Key}_{table.Value}.json")).Result,
            WireLog.Instance)!).ToList();
        var startup = Ask(new RequestStartupServiceGetData()).ResponseData;
        var resources = Ask(new RequestCityResourcesServiceGetResources()).ResponseData;

        Assert.Equal(Guest.playerId, startup.user_data.player_id);
        Assert.NotEmpty(startup.city_map.entities);
        // Assert.Subset takes the superset first: each entity on the map needs a row in the
        // tables, while rows without an entity are fine.
        Assert.Subset(
            rows.OfType<CityEntityVO>().Select(building => building.id).ToHashSet(),
            startup.city_map.entities.Select(entity => entity.cityentity_id).ToHashSet());
        Assert.Equal(startup.resources.resources["money"], resources.resources["money"]);
        Assert.DoesNotContain(Host.Log.Lines, line => !line.Contains("stand-in"));
        Assert.Empty(Tracker.Errors);
        Assert.Empty(Tracker.Events);
    }

    /// <summary>
    /// Either the reply is dropped or the call is held beyond the timeout of one second; both leave
    /// the client without an answer and make it try again.
    /// </summary>
    [Theory]
    [InlineData("lost")]
    [InlineData("late")]
    public void A_retry_after_a_missing_answer_books_nothing_twice(string answer)
    {
        LogInAsNewGuest();
        var before = Money();
        // The first guest pays undisturbed and so supplies the expected balance. If 1000 falls to
        // 900 here, the second guest must also end with 900; 800 would mean that the retry was
        // booked as well.
        Assert.Equal("success", Finish(Send(null, Place(15, 9))));
        var afterPayingOnce = Money();
        LogInAsNewGuest();
        _ = answer == "lost" ? World.Faults.DropReply(Placing) : World.Faults.Hold(Placing);

        var outcome = Finish(Send(new BaseBackendRequestSettings(timeout: TimeSpan.FromSeconds(1)), Place(15, 9)));

        Assert.Matches("^retry 1.*success$", outcome);
        // The first element demands that placing costs something, since a double booking at a
        // price of zero would not show in the balance.
        Assert.Equal((true, afterPayingOnce, 1), (afterPayingOnce < before, Money(), Residences().Count));
        Assert.Empty(Around.Popups);
    }

    /// <summary>
    /// The last two rows still end in success: unknown entries in a well-formed list do not fail
    /// the batch, and a soft refusal reaches the player as a popup, not through the outcome.
    /// </summary>
    [Theory]
    [InlineData("500", nameof(InvalidServerResponseCodeError), "fatal InvalidServerResponseCodeError 500")]
    [InlineData("503", nameof(InvalidServerResponseCodeError), "fatal InvalidServerResponseCodeError 503")]
    [InlineData("cut off", nameof(InvalidVOInResponseError), "fatal InvalidVOInResponseError 0")]
    [InlineData("<html>hunter2</html>", nameof(InvalidVOInResponseError), "fatal InvalidVOInResponseError 0")]
    [InlineData("""[{"__class__":"OddVO"},7]""", "success", "")]
    [InlineData("refused", "success", "No: Not here.")]
    public void A_spoilt_reply_ends_the_batch_once_and_frees_the_screen(string reply, string outcome, string popup)
    {
        LogInAsNewGuest();
        const string Target = "MobileService";
        // The default arm sends the row's own text as the body, which covers the HTML page and the
        // odd list.
        _ = reply switch
        {
            "500" or "503" => World.Faults.Refuse(Target, int.Parse(reply)),
            "cut off" => World.Faults.CutOff(Target),
            "refused" => World.Faults.Refuse(Target, new SoftGameExceptionVO { title = "No", message = "Not here." }),
            _ => World.Faults.Answer(Target, reply),
        };

        var heard = Finish(Send(Blocking, new RequestMobileServiceConvertGuest("guest@tessary.test", "hunter2")));

        // The popups are joined without a separator, so a second copy would read "No: Not here.No:
        // Not here." and fail the comparison. That is how "once" is checked.
        Assert.Equal((outcome, popup, false), (heard, string.Concat(Around.Popups), Around.IsBlocked));
        // The password travels in the request and, in one row, comes back in the body, so neither
        // direction may leave it in the log, a breadcrumb or an error's reason.
        Assert.DoesNotContain(
            Host.Log.Lines.Concat(Tracker.Breadcrumbs).Concat(Tracker.Errors.Select(error => error.Reason)),
            line => line.Contains("hunter2"));
    }

    [Fact]
    public void A_repeated_answer_is_published_and_reported()
    {
        LogInAsNewGuest();
        World.Faults.Repeat("CityResourcesService");
        var responses = Collect<ResponseCityResourcesServiceGetResources>();

        Money();

        Assert.Equal(2, responses.Count);
        // Needed because Assert.All also passes on an empty list.
        Assert.NotEmpty(Tracker.Events);
        Assert.All(Tracker.Events, tracked => Assert.Equal("ServerResponseWasSentTwice", tracked.Name));
    }

    [Fact]
    public void Nothing_of_a_hanging_batch_reaches_the_next_account()
    {
        LogInAsNewGuest();
        var held = World.Faults.Hold("StartupService");
        var cities = Collect<ResponseStartupServiceGetData>();
        var outcome = Send(Blocking, new RequestStartupServiceGetData());
        // Makes sure that the batch has reached the server before the logout; otherwise it might
        // be dropped while still queued and the test would prove less.
        Host.RunUntil(() => held.Reached.IsCompleted);

        LogOut();
        LogInAsNewGuest();
        // Released only after the second login, so a late answer would fall into the new session.
        // The two calls below give it time to arrive.
        held.Release();
        Residences();
        Money();

        // Single leaves room for one published city, the one that Residences asked for; the first
        // account's answer would be a second.
        Assert.Equal(Guest.playerId, cities.Single().ResponseData.user_data.player_id);
        Assert.Equal((nameof(NoSessionError), false), (outcome.ToString(), Around.IsBlocked));
    }

    [Fact]
    public void During_the_tutorial_only_the_log_leaves_and_no_reply_is_published()
    {
        LogInAsNewGuest();
        Around.IsActive = true;
        World.Faults.Refuse("LogService", new SoftGameExceptionVO());

        var outcome = Send(null, new RequestLogServiceTrackShopClose(), Place(15, 9));
        Host.RunUntil(() => outcome.ToString() == "success, success");

        // The log report was sent and refused, yet no popup came up; the placement was reported as
        // a success without reaching the server.
        Assert.Equal((1, 0, 0), (World.Faults.Seen("LogService"), World.Faults.Seen(Placing), Around.Popups.Count));
    }

    [Fact]
    public void An_outage_of_the_world_loses_nothing_and_retry_finishes_the_work()
    {
        LogInAsNewGuest();
        var residence = Ask(Place(15, 9)).ResponseData.Single(entity => entity.cityentity_id == Residence);
        Outcome? outcome = null;

        // The callback runs while the world is away, and waiting for the popup in it ensures that
        // the client has given up retrying by itself before the new world is there.
        ReplaceWorld(meanwhile: () =>
        {
            outcome = Send(Blocking, new RequestCityMapServiceMoveBuilding(residence.id, 15, 12));
            Host.RunUntil(() => Around.IsRetryPopupOpen);
        });
        PressRetry();

        // Tuple elements are evaluated from left to right, so Finish completes the move before
        // Residences reads the city.
        Assert.Equal(("retry 1, retry 2, success", 12), (Finish(outcome!), Residences().Single().y));
    }

    [Fact]
    public void Batches_sent_side_by_side_are_carried_out_in_their_order()
    {
        LogInAsNewGuest();
        var residence = Ask(Place(15, 9)).ResponseData.Single(entity => entity.cityentity_id == Residence);
        // Even turns move to row 12 and odd ones to row 9. The last turn is 39, so the building
        // must end at 9; if the last two moves changed places, it would stay at 12 although all
        // report success.
        var rows = Enumerable.Range(0, 40).Select(turn => turn % 2 == 0 ? 12 : 9).ToList();

        // Log reports may be overtaken, but not if their batch also contains an action.
        var outcomes = rows.ConvertAll(row => row == 12
            ? Send(null, new RequestLogServiceTrackShopClose(), new RequestCityMapServiceMoveBuilding(residence.id, 15, row))
            : Send(null, new RequestCityMapServiceMoveBuilding(residence.id, 15, row)));
        Host.RunUntil(() => outcomes.TrueForAll(outcome => outcome.IsOver));

        Assert.All(outcomes, outcome => Assert.Equal("success", outcome.ToString()));
        Assert.Equal(9, Residences().Single().y);
    }

    [Fact]
    public void An_action_does_not_wait_for_the_log_reports_before_it()
    {
        LogInAsNewGuest();
        var held = World.Faults.Hold("LogService", FaultSwitches.Always);
        var reports = Enumerable.Range(0, 20).Select(_ => Send(null, new RequestLogServiceTrackShopClose())).ToList();

        Assert.Equal("success", Finish(Send(null, Place(15, 9))));
        // At most 19 of the 20 reports may have arrived by now, which proves that the action
        // overtook at least one that was still waiting.
        Assert.InRange(World.Faults.Seen("LogService"), 0, reports.Count - 1);

        held.Release();
        Assert.All(reports, report => Assert.Equal("success", Finish(report)));
        // Exactly 20 in the end: overtaking neither loses a report nor sends one twice.
        Assert.Equal(reports.Count, World.Faults.Seen("LogService"));
    }

    [Fact]
    public void What_is_still_queued_is_sent_before_the_program_ends()
    {
        LogInAsNewGuest();
        new Node().Add<ApplicationStatus>();
        new RequestBatcher(Bus).QueueRequest(Place(15, 9));

        // No frame runs between queueing and this call, so the shutdown itself has to send the
        // request.
        Host.Dispose();

        Assert.Equal(1, World.Faults.Seen(Placing));
    }

    private static RequestCityMapServicePlaceBuilding Place(int x, int y) => new(Residence, x, y);

    private int Money() => Ask(new RequestCityResourcesServiceGetResources()).ResponseData.resources["money"];

    private List<CityMapEntityVO> Residences() =>
        Ask(new RequestStartupServiceGetData()).ResponseData.city_map.entities.FindAll(each => each.cityentity_id == Residence);
}
