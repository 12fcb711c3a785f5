/*
 * Keeps the cloud's accounts in memory, filled at construction from People and extended by
 * Register. Accounts are immutable records in a concurrent dictionary, so readers see either the
 * old or the new record, and changes go through Change.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Threading;

namespace Practice.Cloud;

/// <summary>Everybody who can sign in to the cloud.</summary>
public sealed class Accounts
{
    /// <summary>
    /// Drawn once and shared by all instances; From looks up each person's picture here.
    /// </summary>
    private static readonly Dictionary<int, Picture> Portraits = People.Players
        .Where(player => player.HasPicture)
        .ToDictionary(player => player.Id, player => new Picture(Portrait.Of(player.Id), "image/png", 0));

    private readonly ConcurrentDictionary<int, Account> _byId = new();
    private int _lastId = 5000;

    public Accounts()
    {
        Add(From(People.Operator, AccountType.BusinessOwner));
        Add(From(People.Stranger, AccountType.BusinessOwner));
        foreach (var player in People.Players)
            Add(From(player, AccountType.Velkan));
    }

    /// <summary>
    /// Throws KeyNotFoundException for an unknown id, where Find returns null.
    /// </summary>
    public Account this[int id] => _byId[id];

    public Account? Find(Func<Account, bool> wanted) => _byId.Values.FirstOrDefault(wanted);

    public Account? ByLogin(string login) =>
        Find(account => string.Equals(account.Login, login, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// The dictionary may call the function again when another thread changed the account
    /// meanwhile, so it should do nothing but build the new record.
    /// </summary>
    public void Change(int id, Func<Account, Account> change) =>
        _byId.AddOrUpdate(id, _ => throw new ArgumentException($"no account {id}"), (_, account) => change(account));

    public Account Register(string login, string password, Func<Account, Account> fill)
    {
        // Ids start at 5001. The account is filled before it is added, so no search finds it half
        // done.
        var account = fill(new Account(Interlocked.Increment(ref _lastId), AccountType.Velkan, login, password) { Nickname = login });
        Add(account);
        return account;
    }

    private void Add(Account account) => _byId[account.Id] = account;

    private static Account From(Person person, AccountType type) => new(person.Id, type, person.Login, person.Password)
    {
        Nickname = person.Nickname,
        FirstName = person.FirstName,
        LastName = person.LastName,
        Email = $"{person.Login}@example.com",
        Confirmed = person.Confirmed,
        Member = person.Member,
        Barcode = person.Barcode,
        SigninCode = person.SigninCode,
        Regular = person.Confirmed,
        Picture = Portraits.GetValueOrDefault(person.Id),
    };
}
