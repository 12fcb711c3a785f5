/*
 * Collects the names of the permissions to ask for at sign-in; the constructor that is chosen
 * decides both which lists are filled and which kind of login is reported.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

public enum LoginPermissionsType
{
    /// <summary>
    /// The read value has to stay first: constructors that set no type leave the property at the
    /// enum's zero value.
    /// </summary>
    WithReadPermissions, WithPublishPermissions, WithReadPublishPermissions,
}

/// <summary>What to ask of the user who signs in.</summary>
public sealed class LoginParams
{
    public LoginParams() { }

    public LoginParams(ReadPermissions[]? readPermissions) => ReadPermissions = NamesOf(readPermissions);

    public LoginParams(PublishPermissions[]? publishPermissions)
    {
        LoginPermissionsType = LoginPermissionsType.WithPublishPermissions;
        PublishPermissions = NamesOf(publishPermissions);
    }

    public LoginParams(PublishPermissions[]? publishPermissions, ReadPermissions[]? readPermissions)
    {
        LoginPermissionsType = LoginPermissionsType.WithReadPublishPermissions;
        PublishPermissions = NamesOf(publishPermissions);
        ReadPermissions = NamesOf(readPermissions);
    }

    public LoginPermissionsType LoginPermissionsType { get; }
    public List<string> ReadPermissions { get; } = [];
    public List<string> PublishPermissions { get; } = [];

    /// <summary>
    /// Builds a new array on each call, read permissions first.
    /// </summary>
    public string[] Permissions => [.. ReadPermissions, .. PublishPermissions];

    /// <summary>
    /// A null array counts as empty. The names come from GetDescription, not from the enum's
    /// identifiers.
    /// </summary>
    private static List<string> NamesOf<T>(T[]? permissions) where T : struct, Enum =>
        (permissions ?? []).Select(permission => permission.GetDescription()!).ToList();
}
