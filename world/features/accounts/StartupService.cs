namespace Tessary.World.Features;

internal static class StartupService
{
    private static readonly string[] Flags = [
        "new_tutorial_layout", "mobile_weather", "mobile_sort_by_date", "season_pass_cashshop", "aw_additional_ranking_points"];

    public static StartupVO GetData(Turn turn, RequestStartupServiceGetData _)
    {
        var city = turn.City;
        var account = turn.Account;
        var player = turn.Player;
        turn.TellsEverything = true;
        var data = new StartupVO
        {
            user_data = new CityUserDataVO
            {
                player_id = account.Id,
                user_name = player.Name,
                city_name = player.CityName,
                race = city.Race,
                profile_text = player.ProfileText,
                portrait_id = player.Portrait,
                rank = turn.Players.RankOf(player),
            },
            privacyVO = new PrivacyVO
            {
                isNameChangeable = !account.IsNamed,
                emailConfirmed = !account.IsGuest,
                newsletterWindow = city.WantsNewsletter is null && !account.IsGuest && Research.ChapterOf(city) > 1,
                cmpConsentToken = city.ConsentToken,
                cmpData = city.ConsentUser is { } user ? new() { ["cmp_id"] = user } : [],
            },
            settings = city.Settings is null ? DefaultSettings() : WireJson.Deserialize<SettingsVO>(city.Settings),
            featureFlags = [.. Flags.Select(flag => new FeatureFlagVO { feature = flag, status = 1 })],
            tournamentProvinceUnlockTime = Tournaments.SecondsToOpen,
            decayTimer = 86_400,
            ancient_wonder_phases = [],
            idsOfUnavailableChests = [],
        };
        foreach (var feature in Feature.All)
            feature.StartUp(turn, data);
        turn.Responses.Add(Changes.SourcesOf(turn));
        data.effects = [.. Feature.All.SelectMany(feature => feature.Effects(turn))];
        turn.Responses.Add(new ResponseCrm3ServiceGetInterstitials { ResponseData = Interstitials.For(turn) });
        turn.Responses.AddRange(Unsaid().ExceptBy(turn.Responses.Select(said => said.GetType()), unsaid => unsaid.GetType()));
        return data;
    }

    public static SuccessVO GetCrmData(Turn turn, RequestStartupServiceGetCrmData _)
    {
        turn.Responses.Add(new ResponseCrm3ServiceGetInterstitials { ResponseData = Interstitials.For(turn) });
        return new SuccessVO();
    }

    // Default responses. Each is sent only if no feature has sent a response of the same type.
    private static ServerResponse[] Unsaid() =>
    [
        new ResponsePlayerProfileServiceGetUnlockedAvatars { ResponseData = [] },
        new ResponseRankingServiceNewRank { ResponseData = new RankingVO { rank = 1 } },
    ];

    private static SettingsVO DefaultSettings() => new()
    {
        backgroundSound = true,
        effectSound = true,
        zoomFactor = 1,
        animationSpeedup = 1,
        battleQuality = "high",
        cityQuality = "high",
        showPremiumConfirmDialog = true,
        showCityOverlays = true,
        showUnboostedManufactoryConfirmDialog = true,
        leaveSpireDiplomacyPopup = true,
        drawTechTreeConnections = true,
    };
}
