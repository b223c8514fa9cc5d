namespace Halvex;

/// <summary>The framework's own status codes. They are sent and compared by their names.</summary>
public enum StatusCodes
{
    None = 0,
    ServerInternalError = 1,
    ServerNoResponse = 2,
    ServerNotImplemented = 3,
    UnknownRequest = 4,
    BadRequest = 5,
    ServiceUnavailable = 6,

    ConnectionClosed = 11,
    ClientError = 12,
    ChannelNotIdle = 13,

    InvalidUserNameOrPassword = 21,
    NotLoggedIn = 22,
    NoPermission = 23,
    NetworkGroupUserOnly = 24,

    InvalidCast = 31,
    InvalidSignature = 32,

    Full = 41,
    TimeOut = 42,
    ResourceNotFound = 43,

    DataNotFound = 51,
    DataExists = 52,
    DataOperationFailed = 53
}
