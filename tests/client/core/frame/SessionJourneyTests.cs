/*
 * Runs whole sessions of a test player, from start-up to the city and back to the login screen.
 * One test logs out and uses reflection to find collections that still hold data. The other spoils
 * the answer to the start-up call and follows the retry popup into the city. Faults have to be set
 * before the click that triggers the call.
 */
using System.Reflection;
using System.Text;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Frame;

/// <summary>The frame with every feature there is, against the real world.</summary>
public sealed class SessionJourneyTests
{
    private const string StartupCall = "StartupService.getData";

    /// <summary>Rules of the game, not the player's; the next start-up data replaces them.</summary>
    private static readonly string[] KeptOnPurpose =
    [
        "EffectConfigModel.sourcesMap",
        "FeatureModel.featureUnlockedByTechId",
        "ResourcesModel.allResourceSets",
    ];

    [Fact]
    public void Logging_out_leaves_every_model_empty_and_only_the_login_screen()
    {
        using var player = Player.Guest();
        // Collected before the logout, so the same instances can be inspected afterwards.
        var models = ModelsOf(player.Client);
        // Proves that the search finds filled collections at all; if it found none, the check
        // after the logout would pass without meaning anything.
        Assert.Contains(models.SelectMany(FilledCollections), name => name.StartsWith(nameof(LoadingHintsModel)));

        player.Client.Get<ManualLogoutCommand>().Execute();
        // Read before the client is led to the login screen, so the logout itself has to empty the
        // models.
        var kept = models.SelectMany(FilledCollections).Except(KeptOnPurpose).ToList();
        player.Reach(GameStateId.Login);

        Assert.True(kept.Count == 0, $"Not emptied: {string.Join(", ", kept)}");
        Assert.Equal([SceneNames.Login], player.Client.Scenes);
        Assert.Empty(player.Client.Problems);
    }

    [Theory]
    [InlineData("nothing"), InlineData("half a record"), InlineData("a refusal")]
    public void Useless_start_up_data_ends_in_a_popup_whose_retry_reaches_the_city(string answer)
    {
        using var player = Player.New();
        // The three answers fail at different depths: the server refuses, the response holds no
        // data, or the record is there with its fields unset.
        if (answer == "a refusal")
            player.Faults.Refuse(StartupCall, new ExceptionVO { code = 1, message = "Not now" });
        else
            player.Faults.Answer(StartupCall, Reply(answer == "nothing" ? null : new StartupVO()));

        player.Click("buttonSelectHumans");
        player.See(DialogConstants.RetryErrorPopup);
        Assert.NotEqual(GameStateId.City, player.Client.State);
        player.Click("buttonComponent");

        player.Reach(GameStateId.City);
        // The spoiled call and one retry. More would mean that the client also repeats the call on
        // its own.
        Assert.Equal(2, player.Faults.Seen(StartupCall));
        Assert.DoesNotContain(SceneNames.CityLoading, player.Client.Scenes);
    }

    /// <summary>
    /// Writes the record with the server's own response writer, so the client reads it as it would
    /// a real reply.
    /// </summary>
    private static string Reply(StartupVO? data) =>
        Encoding.UTF8.GetString(ServerResponseWriter.Write([new ResponseStartupServiceGetData { ResponseData = data }]));

    /// <summary>The models that exist are those that listen for the logout.</summary>
    private static List<InvalidatableModel> ModelsOf(TestClient client) =>
    [
        .. ValuesOf(client.Get<LogoutSignal>()).Select(field => field.Value).OfType<Array>().Single().Cast<object>()
            .SelectMany(ValuesOf).Select(field => (field.Value as Delegate)?.Target).OfType<InvalidatableModel>(),
    ];

    /// <summary>
    /// A string is enumerable too and has to be left out, or any text would count as a filled
    /// collection. The names have the same form as the entries in KeptOnPurpose, because the two
    /// lists are compared as text.
    /// </summary>
    private static IEnumerable<string> FilledCollections(InvalidatableModel model) => ValuesOf(model)
        .Where(field => field.Value is IEnumerable items and not string && items.Cast<object>().Any())
        .Select(field => $"{model.GetType().Name}.{field.Name}");

    private static IEnumerable<(string Name, object? Value)> ValuesOf(object owner)
    {
        // Reflection doesn't return the private fields of base classes, so the loop climbs the
        // hierarchy. DeclaredOnly keeps inherited protected fields from appearing twice.
        for (var type = owner.GetType(); type is not null; type = type.BaseType)
        {
            // Values are read as the caller enumerates, so the result shows the state at that
            // moment and not at the time of the call.
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return (field.Name, field.GetValue(owner));
        }
    }
}
