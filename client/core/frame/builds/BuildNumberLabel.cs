/*
 * Builds the version text from the program version, two texts read from resources and the number
 * of the build switches. The label is drawn at the start and again after each login to a market,
 * both times through UpdateComponent, which reads the market stored last.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.Builds;

public static class BuildDebugFlagProvider
{
    public static string Flag => StaticStringFromResourcesProvider.GetStringFromFile("build-debug-flag", trim: true);
}

public static class CommitHashProvider
{
    public static string Hash => StaticStringFromResourcesProvider.GetStringFromFile("git-commit-hash", trim: true);
}

/// <summary>
/// Shows the game's version, such as "Version 1.2.3-ab12cd-256". After the login to a market, also shows the market and its
/// version.
/// </summary>
public sealed class BuildNumberLabel : SceneObjectWithSignalSubscriber, ILocalizedComponent
{
    [Wired] private Text uiText = null!;

    private CurrentMarket? market;

    public void UpdateComponent()
    {
        string[] parts =
            [AppVersion.Text + BuildDebugFlagProvider.Flag, CommitHashProvider.Hash, ScriptingDefinesHashProvider.Hash];
        // Empty parts are dropped so that no double dash appears: "1.2.3" without a flag, an empty
        // hash and "256" give "1.2.3-256".
        var version = string.Join('-', parts.Where(part => part.Length > 0));
        if (market?.MarketConnectionInfo is { } backend)
            version += $" ({backend.Market.Name.ToLowerInvariant()} {backend.BackendVersion})";
        uiText.Text = this._("Version %s", version);
    }

    protected override void OnStart() => UpdateComponent();

    [Inject]
    private void Initialize(IMarketModelDataProvider marketModel, PlayerLoggedIntoMarketSignal playerLoggedIntoMarket)
    {
        // A label created after the login has missed the signal, so the current market is also
        // read here.
        market = marketModel.GetCurrentMarket();
        Subscribe<CurrentMarket>(playerLoggedIntoMarket, OnLoggedIntoMarket);
    }

    private void OnLoggedIntoMarket(CurrentMarket currentMarket)
    {
        market = currentMarket;
        UpdateComponent();
    }
}
