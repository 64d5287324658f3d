namespace Tessary.Client.Game.Social.Profile;

/// <summary>Checks whether a city's name has a valid length. Spaces before and after the name don't count.</summary>
public static class CityNameUtils
{
    public const int MIN_CITYNAME_LENGTH = 4;
    public const int MAX_CITYNAME_LENGTH = 25;

    public static string TrimCityName(string name) => name.Trim(' ');

    public static bool TrimmedNameTooShort(string name) => TrimCityName(name).Length < MIN_CITYNAME_LENGTH;

    public static bool TrimmedNameTooLong(string name) => TrimCityName(name).Length > MAX_CITYNAME_LENGTH;

    public static bool IsTrimmedCityNameValid(string name) => !TrimmedNameTooShort(name) && !TrimmedNameTooLong(name);
}
