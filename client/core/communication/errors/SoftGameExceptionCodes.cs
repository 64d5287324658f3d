namespace Tessary.Client.Core.Communication.Errors;

public static class SoftGameExceptionCodes
{
    public const int INVALID_POSITION = 3000;
    public const int PLAYER_CONVERT_GUEST_VALIDATION_FAILED = 5003;
    public const int PLAYER_CHANGE_EMAIL_FAILED = 5004;
    public const int PLAYER_EMAIL_RECENTLY_CHANGED = 5005;
    public const int PLAYER_RESEND_CHANGE_EMAIL_REQUEST_FAILED = 5006;
    public const int SPIRE_TRIED_SUBMITTING_WRONG_TURN = 8007;
    public const int CANNOT_FINISH_SCOUTING = 9000;
    public const int DAILY_GIFT_CANNOT_COLLECT = 14000;
    public const int NOT_ENOUGH_CREDITS_FOR_KP_HELP = 19000;
    public const int LAST_TIER_TO_MERGE = 20000;
}

/// <summary>The error codes that open no popup, because the feature that sent the request handles them itself.</summary>
internal static class NoPopupSoftGameExceptionCodes
{
    public static bool Contains(int code) => code is SoftGameExceptionCodes.SPIRE_TRIED_SUBMITTING_WRONG_TURN;
}

/// <summary>The error codes that are reported to the developers, because they point to a fault in the client.</summary>
internal static class ErrorTrackedSoftGameExceptionCodes
{
    public static bool Contains(int code) => code is SoftGameExceptionCodes.CANNOT_FINISH_SCOUTING;
}
