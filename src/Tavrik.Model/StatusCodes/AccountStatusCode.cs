/*
 * Lists the login results, with Successful as 1 and None as 0. TavrikStatusCode shares some names
 * but not their numbers: ServerClosed is 11 here and 4 there.
 */
namespace Tavrik.Model;

/// <summary>The results of requests to the login server.</summary>
[Record("ff8f68e1-27fc-4909-aa4e-e091c0f690be")]
public enum AccountStatusCode
{
    None, Successful, PasswordIncorrect, RequestNewVersion, UserIdExists, UserIdInvalid, RequestNewResource,
    RequestNewAppVersion, RequestNewResVersion, NoUser, OperatorFobbiden, ServerClosed, PublicTestEnded, Maintenance,
    InternalError, OperatorError, OptionalNewVersion, AccountUpgradeFailed, AccountIsCreated, TokenExpired,
    AccountExpired, ValidationFailed,
}
