/*
 * Holds scene names as constants. A name given to SceneLoadUtil must match the loaded scene's name
 * exactly, including case and underscores: otherwise the finished load is not recognised, its
 * components are not injected and IsLoadingScene stays true until the count is reset.
 */
namespace Tessary.Client.Core.Frame.Scenes;

public static class SceneNames
{
    public const string EntryPoint = "EntryPoint";
    public const string Upgrade = "UpgradeGameScene";
    public const string Main = "MainScene";
    public const string CityLoading = "CityLoading";
    public const string ModuleSwitch = "ModuleSwitch";
    public const string CityToLoginSwitch = "CityToLoginSwitch";
    public const string Download = "Download";
    public const string Login = "login_screens";
    public const string RaceSelection = "race_selection";
    public const string City = "CityMap";
    public const string WorldMap = "WorldMap";
    public const string Province = "ProvinceScreen";
    public const string TechTree = "TechTree";
    public const string TechTreeDetailPanel = "techtree_detailpanel";
    public const string FellowshipAdventure = "FellowshipAdventure";
    public const string Spire = "Spire";
}
