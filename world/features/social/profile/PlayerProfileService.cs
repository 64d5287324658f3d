using Tessary.World.Content;

namespace Tessary.World.Features;

internal static class PlayerProfileService
{
    private const int ShortestName = 4, LongestName = 25;

    public static bool SetCityName(Turn turn, RequestPlayerProfileServiceSetCityName request)
    {
        _ = turn.City;
        var name = string.Concat(
            German.AsWritten(request.name ?? "").Select(letter => char.IsControl(letter) ? ' ' : letter)).Trim(' ');
        if (name.Length is < ShortestName or > LongestName)
            throw new RefusalException("No name for a city", "The name of a city has between 4 and 25 letters.");
        turn.Player.CityName = German.KeepAsWritten(name);
        return true;
    }

    public static SuccessVO SetEmailOptIn(Turn turn, RequestPlayerProfileServiceSetEmailOptIn request)
    {
        turn.City.WantsNewsletter = request.optIn;
        return new SuccessVO();
    }

    public static void SetPortraitId(Turn turn, RequestPlayerProfileServiceSetPortraitId request)
    {
        if (!Portraits.IsOpenTo(turn.City, request.portraitId))
            throw new RefusalException("Not yet", "You have yet to win this portrait.");
        turn.Player.Portrait = request.portraitId;
        Chat.TellChanged(turn);
    }
}
