/*
 * Declares the calls for guest accounts, settings and support as pairs of types. A request is a
 * record whose parameters are the arguments of the call, and its type argument names the response
 * class, so a caller gets a typed result without a cast. The response class is empty and just
 * fixes the type of the payload. Requests that name VoidResponse have no payload type of their
 * own. Nothing here checks arguments, so callers have to pass sound values.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// MobileService: guest accounts, push notifications and the address of the socket.
public sealed record RequestMobileServiceConvertGuest(string email, string password, bool hasAcceptedEmails = false)
    : ServerRequest<ResponseMobileServiceConvertGuest>;
/// <summary>
/// The payload is a bool, so an answer of false is still an answer; callers have to look at the
/// value and not just at the arrival of a response.
/// </summary>
public sealed class ResponseMobileServiceConvertGuest : ServerResponse<bool>;
/// <summary>
/// The two flags are neighbours of the same type, so pass them by name: a lone true after the token
/// sets isLimitedLogin, not hasAcceptedEmails.
/// </summary>
public sealed record RequestMobileServiceConvertGuestFacebook(
    string token, bool isLimitedLogin = false, bool hasAcceptedEmails = false)
    : ServerRequest<ResponseMobileServiceConvertGuestFacebook>;
public sealed class ResponseMobileServiceConvertGuestFacebook : ServerResponse<bool>;
/// <summary>
/// Takes no arguments, so it can't name a single device, unlike the enabling request, which sends
/// an install id and a push token.
/// </summary>
public sealed record RequestMobileServiceDisablePushNotifications : ServerRequest<VoidResponse>;
/// <summary>
/// Both arguments are strings, so swapping them compiles; the install id comes first.
/// </summary>
public sealed record RequestMobileServiceEnablePushDevice(string installId, string pushToken) : ServerRequest<VoidResponse>;
public sealed record RequestMobileServiceGetNewSocketUrl : ServerRequest<ResponseMobileServiceGetNewSocketUrl>;
/// <summary>
/// A class of its own although other URL responses carry a string too: the distinct type ties the
/// answer to its request.
/// </summary>
public sealed class ResponseMobileServiceGetNewSocketUrl : ServerResponse<string>;
public sealed record RequestMobileServiceGetPrivacyUrl : ServerRequest<ResponseMobileServiceGetPrivacyUrl>;
public sealed class ResponseMobileServiceGetPrivacyUrl : ServerResponse<string>;
public sealed record RequestMobileServiceGetSocketInfo : ServerRequest<ResponseMobileServiceGetSocketInfo>;
/// <summary>
/// The one socket answer with an object instead of a bare string; the socket URL requests give just
/// the address.
/// </summary>
public sealed class ResponseMobileServiceGetSocketInfo : ServerResponse<SocketInfoResponseVO>;
public sealed record RequestMobileServiceGetSocketUrl : ServerRequest<ResponseMobileServiceGetSocketUrl>;
public sealed class ResponseMobileServiceGetSocketUrl : ServerResponse<string>;
/// <summary>
/// Records compare by value, so two requests with the same name are equal; don't use equality to
/// tell two sent calls apart.
/// </summary>
public sealed record RequestMobileServiceRenameGuest(string name) : ServerRequest<ResponseMobileServiceRenameGuest>;
public sealed class ResponseMobileServiceRenameGuest : ServerResponse<bool>;

// SettingsService: the account's e-mail address and password, and the player's settings.
public sealed record RequestSettingsServiceActivateEmail(string code) : ServerRequest<ResponseSettingsServiceActivateEmail>;
public sealed class ResponseSettingsServiceActivateEmail : ServerResponse<bool>;
/// <summary>
/// Consent defaults to false, so a caller that leaves it out sends no consent; it has to be passed
/// on purpose.
/// </summary>
public sealed record RequestSettingsServiceAddEmail(string email, bool hasAcceptedEmails = false)
    : ServerRequest<ResponseSettingsServiceAddEmail>;
public sealed class ResponseSettingsServiceAddEmail : ServerResponse<bool>;
public sealed record RequestSettingsServiceGetAvatars : ServerRequest<ResponseSettingsServiceGetAvatars>;
public sealed class ResponseSettingsServiceGetAvatars : ServerResponse<List<AvatarVO>>;
/// <summary>
/// Identifies the player by name, not by a numeric id, as does the matching request to stop
/// ignoring.
/// </summary>
public sealed record RequestSettingsServiceIgnorePlayer(string name) : ServerRequest<ResponseSettingsServiceIgnorePlayer>;
public sealed class ResponseSettingsServiceIgnorePlayer : ServerResponse<bool>;
/// <summary>
/// Part of a two-step flow: this call asks for a code, and RequestSettingsServiceActivateEmail then
/// takes the code as its argument.
/// </summary>
public sealed record RequestSettingsServiceRequestActivationCode : ServerRequest<ResponseSettingsServiceRequestActivationCode>;
public sealed class ResponseSettingsServiceRequestActivationCode : ServerResponse<bool>;
public sealed record RequestSettingsServiceResendConfirmationMail : ServerRequest<ResponseSettingsServiceResendConfirmationMail>;
public sealed class ResponseSettingsServiceResendConfirmationMail : ServerResponse<bool>;
public sealed record RequestSettingsServiceUnignorePlayer(string name) : ServerRequest<ResponseSettingsServiceUnignorePlayer>;
public sealed class ResponseSettingsServiceUnignorePlayer : ServerResponse<bool>;
/// <summary>
/// Needs no password and answers with a bool, whereas RequestSettingsServiceUpdateEmail takes the
/// password and answers with an EmailChangeResponseVO; the two aren't interchangeable.
/// </summary>
public sealed record RequestSettingsServiceUpdateActivationEmail(string newEmail)
    : ServerRequest<ResponseSettingsServiceUpdateActivationEmail>;
public sealed class ResponseSettingsServiceUpdateActivationEmail : ServerResponse<bool>;
public sealed record RequestSettingsServiceUpdateEmail(string newEmail, string password)
    : ServerRequest<ResponseSettingsServiceUpdateEmail>;
public sealed class ResponseSettingsServiceUpdateEmail : ServerResponse<EmailChangeResponseVO>;
/// <summary>
/// The new password comes before the old one. Both are strings, so the compiler accepts them the
/// wrong way round; named arguments avoid that.
/// </summary>
public sealed record RequestSettingsServiceUpdatePassword(string newPassword, string oldPassword)
    : ServerRequest<ResponseSettingsServiceUpdatePassword>;
public sealed class ResponseSettingsServiceUpdatePassword : ServerResponse<PasswordChangeResponseVO>;
/// <summary>
/// Sends a whole SettingsVO and not single changes, so start from the current settings: a field
/// left unset goes out with its default value.
/// </summary>
public sealed record RequestSettingsServiceUpdateSettings(SettingsVO settings)
    : ServerRequest<ResponseSettingsServiceUpdateSettings>;
public sealed class ResponseSettingsServiceUpdateSettings : ServerResponse<bool>;
/// <summary>
/// Shares its payload type with the response to RequestSettingsServiceUpdateEmail, so one handler
/// can read the result of a check and of a change.
/// </summary>
public sealed record RequestSettingsServiceValidateEmail(string email) : ServerRequest<ResponseSettingsServiceValidateEmail>;
public sealed class ResponseSettingsServiceValidateEmail : ServerResponse<EmailChangeResponseVO>;
/// <summary>
/// Three strings in a row: password, its repetition, then the player's name. The payload type is
/// the same as for RequestSettingsServiceUpdatePassword.
/// </summary>
public sealed record RequestSettingsServiceValidatePassword(string password, string passwordConfirmation, string playerName)
    : ServerRequest<ResponseSettingsServiceValidatePassword>;
public sealed class ResponseSettingsServiceValidatePassword : ServerResponse<PasswordChangeResponseVO>;

// SupportService: the address of the support site.
public sealed record RequestSupportServiceGetSupportUrl(List<object> data = null)
    : ServerRequest<ResponseSupportServiceGetSupportUrl>;
public sealed class ResponseSupportServiceGetSupportUrl : ServerResponse<string>;
/// <summary>
/// Takes a device string where the other support request takes an optional list that is null when
/// left out; both answer with the address as a string.
/// </summary>
public sealed record RequestSupportServiceGetSupportUrlForClientData(string device)
    : ServerRequest<ResponseSupportServiceGetSupportUrlForClientData>;
public sealed class ResponseSupportServiceGetSupportUrlForClientData : ServerResponse<string>;
